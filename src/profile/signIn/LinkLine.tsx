import { StyleSheet } from 'react-native';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  /** Its end is an address that marks where the link goes: "Not registered yet? https://signup". */
  text: string;
  link: string;
  onPress: () => void;
}

/** A question followed by a link: "Not registered yet? Sign up". */
export function LinkLine({ text, link, onPress }: Props) {
  const styles = useStyles(lineStyles);
  const [before, after] = text.split(/https?:\/\/\S+/);
  return (
    <Text style={styles.line}>
      {before}
      <Text role="link" style={styles.link} onPress={onPress}>
        {link}
      </Text>
      {after}
    </Text>
  );
}

const lineStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    line: { ...text.paragraph1.normal, paddingVertical: spacing.extraSmall, textAlign: 'center' },
    link: { color: colors.primary, fontWeight: '500' },
  });
