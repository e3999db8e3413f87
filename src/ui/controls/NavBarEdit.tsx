import { StyleSheet } from 'react-native';
import { Icon } from '../icons/Icon';
import { labels } from '../labels';
import { Touchable } from '../Touchable';
import { useTheme } from '../UserThemeProvider';

interface Props {
  onPress: () => void;
  /** On dark backgrounds: a white pencil. */
  dark?: boolean;
}

/** The pencil at the right end of a header. Acts on every press. */
export function NavBarEdit({ onPress, dark = false }: Props) {
  const { colors } = useTheme();
  return (
    <Touchable aria-label={labels.edit} onPress={onPress} style={styles.button}>
      <Icon name="edit" size={22} color={dark ? colors.white : colors.black1} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
});
