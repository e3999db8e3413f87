import { strings } from '@/i18n/strings';
import { TransparentButton } from '@/ui/buttons';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';

interface Props {
  /** By default "Clear". */
  text?: string;
  onPress?: () => void;
  disabled?: boolean;
}

/** Clears what is chosen. It stands at the end of a header, and is pale while nothing is chosen. */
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
