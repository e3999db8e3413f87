import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from './icons/Icon';
import { labels } from './labels';
import { Touchable, type TouchableProps } from './Touchable';
import { useTheme } from './UserThemeProvider';
import { useGoBack } from './useGoBack';

interface Props {
  /** Goes back one screen unless given. */
  onPress?: TouchableProps['onPress'];
  /** On dark backgrounds: a white chevron. */
  dark?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function BackButton({ onPress, dark, style }: Props) {
  const { colors } = useTheme();
  const goBack = useGoBack();
  return (
    <Touchable aria-label={labels.back} style={[styles.button, style]} onPress={onPress ?? goBack}>
      <Icon name="back" color={dark ? colors.white : colors.black1} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
});
