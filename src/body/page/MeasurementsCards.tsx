import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { LightButton } from '@/ui/buttons';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';

/** Opens the measurements that the user has entered. */
export function ReadyMeasurementsCard({ onPress }: { onPress: () => void }) {
  const styles = useStyles(cardStyles);
  return (
    <JitterTouchableOpacity onPress={onPress} style={styles.card}>
      <View style={styles.row}>
        <Text style={styles.title}>{strings.bodyMeasurements}</Text>
        <Icon name="measure" size={22} />
      </View>
      <Text style={styles.text}>{strings.addYourBodyMeasurements}</Text>
    </JitterTouchableOpacity>
  );
}

/** Invites the user to enter their measurements. */
export function AddMeasurementsCard({ onPress }: { onPress: () => void }) {
  const { colors } = useTheme();
  const styles = useStyles(cardStyles);
  return (
    <JitterTouchableOpacity onPress={onPress} style={[styles.card, styles.invitation]}>
      <Text style={styles.caption}>{strings.addMeasurementsCard_header}</Text>
      <View style={styles.invitationRow}>
        <View style={styles.badge}>
          <Icon name="measure" size={28} />
        </View>
        <View style={styles.texts}>
          <Text style={styles.title}>{strings.addMeasurementsCard_header2}</Text>
          <Text style={styles.text}>{strings.addMeasurementsCard_description}</Text>
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.time}>
          <Icon name="clock" size={16} />
          <Text style={styles.text}>{strings.addYourMeasurements_text1}</Text>
        </View>
        <LightButton arrow text={strings.addMeasurementsCard_button} color={colors.white} style={styles.button} />
      </View>
    </JitterTouchableOpacity>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.extraSmall,
      padding: spacing.medium,
      borderRadius: borderRadius.large,
      backgroundColor: colors.brandLight,
    },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.small },
    title: { ...text.header3.normal, flexShrink: 1 },
    text: text.paragraph1.normal,
    invitation: { gap: spacing.medium, backgroundColor: colors.princessCarolyn },
    caption: { ...text.small.uppercase, opacity: 0.6 },
    invitationRow: { flexDirection: 'row', gap: spacing.small },
    badge: {
      width: 56,
      height: 56,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.medium,
      backgroundColor: colors.white,
    },
    texts: { flex: 1, gap: spacing.ultraSmall },
    time: { flexDirection: 'row', alignItems: 'center', gap: spacing.semiSmall },
    button: { width: 'auto' },
  });
