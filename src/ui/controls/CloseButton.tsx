import type { StyleProp, ViewStyle } from 'react-native';
import { CloseButton as Cross } from '../buttons';
import { useTheme } from '../UserThemeProvider';

interface Props {
  /** Goes back one screen unless given. */
  onPress?: () => void;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The dark cross for light sheets. The `CloseButton` in ui/buttons.tsx is white. */
export function CloseButton({ color, style, ...cross }: Props) {
  const { colors } = useTheme();
  return <Cross {...cross} color={color ?? colors.black} style={[area, style]} />;
}

const area: ViewStyle = { width: 44, height: 44, padding: 0, margin: 0 };
