import { StyleSheet, View } from 'react-native';
import type { QuizAnswer } from '@/api/records';
import { strings } from '@/i18n/strings';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { byAnswer } from './byAnswer';
import { SlideHeading } from './SlideHeading';
import { summaryStyles } from './summaryStyles';

/** Says back for which occasion the user wants outfits. */
export function PreferencesNotedSlide({ answer }: { answer?: QuizAnswer }) {
  const styles = useStyles(summaryStyles);
  const row = useStyles(rowStyles);
  const { icon, title, count, text } = byAnswer(occasions(), answer);
  return (
    <View style={styles.slide}>
      <View style={row.occasion}>
        <View style={row.icon}>
          <Icon name={icon} size={28} />
        </View>
        <View>
          <Text style={row.title}>{title}</Text>
          <Text style={row.count}>
            {count} {strings.outfitsPreferences}
          </Text>
        </View>
      </View>
      <SlideHeading>{strings.header}</SlideHeading>
      <Text style={styles.words}>
        {strings.descBase} <Text style={styles.bold}>{text}</Text>
      </Text>
    </View>
  );
}

type Occasion = { icon: IconName; title: string; count: number; text: string };

/** What each answer about the occasion stands for, by its number. */
function occasions(): Occasion[] {
  const party: Occasion = { icon: 'party', title: strings.party, count: 44, text: strings.descParty };
  return [
    { icon: 'work', title: strings.work, count: 22, text: strings.descWork },
    { icon: 'cafe', title: strings.weekend, count: 32, text: strings.descWeekends },
    { icon: 'sport', title: strings.workout, count: 14, text: strings.descWorkout },
    party,
    party,
  ];
}

const rowStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    occasion: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.medium,
      padding: spacing.medium,
      paddingRight: spacing.semiLarge,
      borderRadius: borderRadius.large,
      backgroundColor: colors.gray16,
    },
    icon: {
      width: 56,
      height: 56,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.round,
      backgroundColor: colors.linen2,
    },
    title: text.header3.normal,
    count: { ...text.paragraph1.normal, color: colors.darkGray },
  });
