import { strings } from '@/i18n/strings';
import { TransparentButton } from '@/ui/buttons';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';

interface Props {
  /** "Clear" unless given. */
  text?: string;
  onPress?: () => void;
  disabled?: boolean;
}

/** At the end of a header: takes away what is chosen. Pale while nothing is. */
export function ClearButton({ text = strings.clear, onPress, disabled }: Props) {
  const theme = useTheme();
  return <TransparentButton text={text} textStyles={look(theme, disabled)} disabled={disabled} onPress={onPress} />;
}

const look = ({ colors, text, spacing }: Theme, isPale = false) => ({
  ...text.header4.normal,
  marginRight: spacing.mediumPlus,
  textTransform: 'none' as const,
  color: isPale ? colors.gray2 : colors.black,
});
