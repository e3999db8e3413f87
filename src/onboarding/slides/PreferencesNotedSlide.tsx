import { StyleSheet, View } from 'react-native';
import type { QuizAnswer } from '@/api/records';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { occasionSummary } from './occasionSummaries';

/** Says back for which occasion the user wants outfits. */
export function PreferencesNotedSlide({ answer }: { answer?: QuizAnswer }) {
  const styles = useStyles(slideStyles);
  const { icon, title, count, text } = occasionSummary(answer);
  return (
    <View style={styles.slide}>
      <View style={styles.occasion}>
        <View style={styles.icon}>
          <Icon name={icon} size={28} />
        </View>
        <View>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.count}>
            {count} {strings.outfitsPreferences}
          </Text>
        </View>
      </View>
      <Text role="heading" style={styles.headline}>
        {strings.header}
      </Text>
      <Text style={styles.words}>
        {strings.descBase} <Text style={styles.bold}>{text}</Text>
      </Text>
    </View>
  );
}

const slideStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    slide: { alignItems: 'center', gap: spacing.large, width: '100%' },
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
    count: { ...text.paragraph1.normal, color: colors.gray2 },
    headline: { ...text.header2.normal, textAlign: 'center' },
    words: { ...text.header4.normal, fontWeight: '400', lineHeight: 24, textAlign: 'center' },
    bold: { fontWeight: '600' },
  });
