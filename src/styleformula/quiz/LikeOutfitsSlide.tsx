import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Look } from '@/api/records';
import { strings } from '@/i18n/strings';
import { pressHeart } from '@/looks/hearts';
import { OutfitsBlockItem } from '@/looks/OutfitsBlockItem';
import { useDislikeLook } from '@/looks/useFavoritesContext';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { OutfitsQuestionnaire } from './OutfitsQuestionnaire';

type Props = { title: string; looks: Look[]; onEnd: () => void };

const fromScreen = ScreenNames.quizStyleFormula;

/** Shows one outfit after the other. The user likes it, or says what is wrong with it. */
export function LikeOutfitsSlide({ title, looks, onEnd }: Props) {
  const styles = useStyles(slideStyles);
  const { colors } = useTheme();
  const dislikeLook = useDislikeLook();
  const [place, setPlace] = useState(0);
  const [isAsking, setIsAsking] = useState(false);
  const look = looks[place];
  if (!look) return null;

  function goOn() {
    setIsAsking(false);
    if (place === looks.length - 1) onEnd();
    else setPlace(place + 1);
  }
  function like() {
    pressHeart({ itemId: look.look_id, isOutfit: true }, true);
    goOn();
  }
  function dislike() {
    void dislikeLook(look.look_id, fromScreen, true);
    setIsAsking(true);
  }
  function tellWhy(reasons: string[]) {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.quiz_why_dont_like_outfit, {
      outfit_id: look.look_id,
      reason: JSON.stringify(reasons),
    });
    goOn();
  }

  if (isAsking) return <OutfitsQuestionnaire onAnswer={tellWhy} />;
  return (
    <View style={styles.slide}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <OutfitsBlockItem
        key={look.look_id}
        lookItem={look}
        previewMode
        interactable={false}
        hideShareButton
        style={styles.card}
      />
      <View style={styles.buttons}>
        <LargeButton
          text={strings.dislike}
          iconBeforeTitle
          CustomIcon={<Icon name="dislike" size={18} />}
          activeButtonColor={colors.grayish}
          activeTextColor={colors.black2}
          onPress={dislike}
          style={styles.button}
        />
        <LargeButton
          text={strings.like}
          iconBeforeTitle
          CustomIcon={<Icon name="heart" color={colors.white} />}
          onPress={like}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const slideStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly', padding: spacing.medium },
    title: { ...text.header2.normal, textAlign: 'center' },
    card: { width: '90%', marginRight: 0 },
    buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: spacing.extraSmall },
    button: { flex: 1 },
  });
