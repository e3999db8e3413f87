import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { strings } from '@/i18n/strings';
import { useTheme } from './UserThemeProvider';

/** A spinner in the middle of its parent. */
export function Loader({ size, style }: { size?: ActivityIndicatorProps['size']; style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.box, style]}>
      <ActivityIndicator size={size} color={colors.black2} accessibilityLabel={strings.loading} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
});
