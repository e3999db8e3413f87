import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Checkmark as CheckmarkBadge } from '../CheckmarkBadge';
import { LargeButton } from '../LargeButton';
import { Text } from '../Text';
import type { Theme } from '../theme';
import { useTheme } from '../UserThemeProvider';
import { useStyles } from '../useStyles';

interface Props {
  active: boolean;
  /** What it selects, for screen readers. */
  name?: string;
  /** Without it the card around the button takes the press. */
  onPress?: () => void;
}

/** "Select", which reads "Selected" on the one that is chosen. It takes presses either way. */
export function CheckmarkButton({ active, name, onPress }: Props) {
  const { colors } = useTheme();
  const styles = useStyles(buttonStyles);
  return (
    <LargeButton
      {...(onPress && {
        'aria-label': name && `${active ? strings.selected : strings.select} ${name}`,
        'aria-selected': active,
      })}
      activeButtonColor={active ? undefined : colors.grayish}
      style={styles.button}
      onPress={onPress}
    >
      {active ? (
        <View style={styles.row}>
          <CheckmarkBadge active style={styles.badge} />
          <Text style={[styles.text, styles.chosen]}>{strings.selected}</Text>
        </View>
      ) : (
        <Text style={styles.text}>{strings.select}</Text>
      )}
    </LargeButton>
  );
}

const buttonStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    button: { minHeight: 48, marginTop: spacing.medium, borderWidth: 0 },
    row: { flexDirection: 'row', alignItems: 'center' },
    badge: { position: 'relative', top: 0, right: 0, marginRight: spacing.extraSmall },
    text: text.header4.normal,
    chosen: { color: colors.white },
  });
