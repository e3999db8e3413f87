import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useExampleQueries } from '@/chat/exampleQueries';
import { MessageType } from '@/chat/messages';
import { ignoreStartersForSession } from '@/chat/starterCases';
import { shuffle } from '@/general/lists';
import { strings } from '@/i18n/strings';
import { navigateByName } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CarouselWrapper } from '@/ui/controls/CarouselWrapper';
import { Icon } from '@/ui/icons/Icon';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';

/** Questions for the stylist that the user hasn't asked yet. A press asks one in the chat. */
export function ChatSuggestionHorizontalList({ title = strings.aiStylist }: { title?: string }) {
  const styles = useStyles(rowStyles);
  const { unusedExampleQueries, areQueriesLoading, askExampleQuery } = useExampleQueries();
  const questions = unusedExampleQueries.filter((query) => typeof query === 'string');
  if (!areQueriesLoading && questions.length === 0) return null;

  function ask(text: string) {
    askExampleQuery(text);
    ignoreStartersForSession(); // the user begins with a topic of their own
    navigateByName(ScreenNames.webWidgetMain, { sendMessageParams: { text, message_type: MessageType.default } });
  }
  return (
    <CarouselWrapper headerText={title} hideActionButton>
      <ScrollView
        horizontal
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {areQueriesLoading ? (
          places.map((place) => <View key={place} style={styles.card} />)
        ) : (
          <Draw key={questions.join()} questions={questions} onPress={ask} />
        )}
      </ScrollView>
    </CarouselWrapper>
  );
}

const places = [0, 1, 2];

/** Three of the questions at random. They stay the same until the questions change. */
function Draw({ questions, onPress }: { questions: string[]; onPress: (question: string) => void }) {
  const [drawn] = useState(() => shuffle(questions).slice(0, places.length));
  return drawn.map((question) => (
    <ChatSuggestionBlock key={question} message={question} onPress={() => onPress(question)} />
  ));
}

function ChatSuggestionBlock({ message, onPress }: { message: string; onPress: () => void }) {
  const styles = useStyles(rowStyles);
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <Text style={styles.message}>{message}</Text>
      <View style={styles.circle}>
        <Icon name="arrowUpRight" size={20} color={styles.arrow.color} />
      </View>
    </Touchable>
  );
}

const rowStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    row: { gap: spacing.small, paddingHorizontal: spacing.medium },
    card: {
      width: moderateScale(156),
      minHeight: moderateScale(160),
      justifyContent: 'space-between',
      gap: spacing.medium,
      padding: spacing.medium,
      borderRadius: borderRadius.large,
      backgroundColor: colors.gray22,
    },
    message: { ...text.header3.normal, ...textSize(18, 23) },
    circle: {
      width: moderateScale(38),
      height: moderateScale(38),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.round,
      backgroundColor: colors.carnation,
    },
    arrow: { color: colors.white },
  });
