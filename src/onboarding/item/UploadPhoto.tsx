import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { RoundSquareCheckbox } from '@/ui/controls/RoundSquareCheckbox';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { SlideHeading } from '../slides/SlideHeading';

interface Props {
  onUploadPress: () => void;
  onChatPress: () => void;
  /** Ends the onboarding. */
  onSkipPress: () => void;
  /** Forgets the garment of an earlier visit. */
  clearProcessingData: () => void;
  isCurrent: boolean;
}

const UploadPhotoCards = { uploadPhoto: 'uploadPhoto', chat: 'chat', skip: 'skip' } as const;
type Choice = keyof typeof UploadPhotoCards;

/** Offers to check a garment that the user thinks of buying. */
export function UploadPhoto({ onUploadPress, onChatPress, onSkipPress, clearProcessingData, isCurrent }: Props) {
  const styles = useStyles(slideStyles);
  const { colors } = useTheme();
  const [chosen, setChosen] = useState<Choice>('uploadPhoto');
  const clear = useEffectEvent(clearProcessingData);
  useEffect(() => {
    if (isCurrent) clear();
  }, [isCurrent]);

  const {
    onboarding_photo_card1_title: upload,
    onboarding_photo_card2_title: message,
    onboarding_photo_card3_title: later,
  } = strings;
  const cards: Record<Choice, Card & { goOn: () => void }> = {
    uploadPhoto: {
      ...{ icon: 'camera', color: colors.tequila, title: upload, text: strings.onboarding_photo_card1_text },
      goOn: onUploadPress,
    },
    chat: {
      ...{ icon: 'stylist', color: colors.cosmos, title: message, text: strings.onboarding_photo_card2_text },
      goOn: onChatPress,
    },
    skip: {
      ...{ icon: 'clock', color: colors.dove3, title: later, text: strings.onboarding_photo_card3_text },
      goOn: onSkipPress,
    },
  };

  return (
    <View style={styles.slide}>
      <ScrollView contentContainerStyle={styles.content}>
        <SlideHeading>{strings.onboarding_photo_subTitle}</SlideHeading>
        <View role="radiogroup" style={styles.cards}>
          {Object.values(UploadPhotoCards).map((choice) => (
            <UploadPhotoCard
              key={choice}
              card={cards[choice]}
              isChosen={choice === chosen}
              onPress={() => setChosen(choice)}
            />
          ))}
        </View>
      </ScrollView>
      <LargeButton
        text={strings.continue}
        withArrow
        activeButtonColor={colors.Red}
        onPress={cards[chosen].goOn}
        style={styles.button}
      />
    </View>
  );
}

type Card = { icon: IconName; color: string; title: string; text: string };

function UploadPhotoCard({ card, isChosen, onPress }: { card: Card; isChosen: boolean; onPress: () => void }) {
  const styles = useStyles(slideStyles);
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      aria-label={card.title}
      onPress={onPress}
      style={[styles.card, isChosen && styles.chosen]}
    >
      <View style={[styles.icon, { backgroundColor: card.color }]}>
        <Icon name={card.icon} size={22} />
      </View>
      <View style={styles.words}>
        <Text style={styles.title}>{card.title}</Text>
        <Text style={styles.text}>{card.text}</Text>
      </View>
      <RoundSquareCheckbox value={isChosen} />
    </Touchable>
  );
}

const slideStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1 },
    content: { flexGrow: 1, gap: spacing.large, padding: spacing.medium },
    cards: { gap: spacing.small },
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.small,
      padding: spacing.medium,
      borderWidth: 1,
      borderColor: `${colors.black}40`,
      borderRadius: borderRadius.medium,
    },
    chosen: { borderColor: colors.gray22, backgroundColor: colors.gray22 },
    icon: {
      width: moderateScale(44),
      height: moderateScale(44),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: moderateScale(22),
    },
    words: { flex: 1, gap: 2 },
    title: text.header3.normal,
    text: { ...text.header4.normal, fontWeight: '400', opacity: 0.6 },
    button: { marginHorizontal: spacing.medium, marginBottom: spacing.small },
  });
