import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { KivIcons } from './KivIcons';
import { Text } from './Text';
import { Touchable } from './Touchable';
import type { Theme } from './theme';
import { fixedTextSize } from './typography';
import { useGoBack } from './useGoBack';
import { useStyles } from './useStyles';

interface Props {
  /** Goes back one screen unless given. */
  onPress?: () => void;
  /** Runs after the press, to report it. */
  analyticsPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The cross in the header of a screen that closes rather than goes back. */
export function CloseModalButton({ onPress, analyticsPress, style }: Props) {
  const styles = useStyles(buttonStyles);
  const goBack = useGoBack();
  const close = () => {
    (onPress ?? goBack)();
    analyticsPress?.();
  };
  return (
    <Touchable aria-label={strings.close} onPress={close} style={[styles.button, style]}>
      <Text style={styles.glyph}>{KivIcons.close}</Text>
    </Touchable>
  );
}

const buttonStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
    glyph: { fontFamily: 'icomoon', ...fixedTextSize(24), color: colors.black1 },
  });
