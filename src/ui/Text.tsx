import { type ReactNode, type Ref } from 'react';
import {
  Text as PlatformText,
  type TextProps as PlatformTextProps,
  type StyleProp,
  type TextStyle,
} from 'react-native';
import type { Theme } from './theme';
import { useTheme } from './UserThemeProvider';

export type TextProps = PlatformTextProps & { ref?: Ref<PlatformText>; children?: ReactNode };

/** The app's text. It ignores the text size that the phone is set to: sizes follow the window alone. */
export function Text({ style, ...rest }: TextProps) {
  return <PlatformText allowFontScaling={false} {...rest} style={[ownFace, style]} />;
}

/**
 * For users who want bold text, Android draws texts that name neither font, weight nor style in bold. React Native has
 * measured them in regular, so their ends would be cut off.
 */
const ownFace: TextStyle = { fontStyle: 'normal' };

/**
 * Returns a component for one of the theme's text styles. The caller's style overrides it, and `insists` overrides
 * both.
 */
function kitText(own: (text: Theme['text']) => TextStyle, insists?: (theme: Theme) => TextStyle) {
  return function KitText({ style, ...rest }: TextProps) {
    const theme = useTheme();
    const styles: StyleProp<TextStyle> = [own(theme.text), style, insists?.(theme)];
    return <Text {...rest} style={styles} />;
  };
}

export const Header = kitText((text) => text.header2.normal);
export const Subtitle = kitText((text) => text.subtitle);
export const Body = kitText((text) => text.header4.normal);
export const SmallBody = kitText((text) => text.paragraph2.normal);
export const MeasurementLabel = kitText((text) => text.header1.normal);
export const ButtonText = kitText(
  (text) => text.button,
  ({ colors }) => ({ color: colors.white }),
);
export const PinkButtonText = kitText((text) => text.button);
export const BodyBold = kitText(
  (text) => text.header4.normal,
  () => ({ fontWeight: '500' }),
);
export const TinyBody = kitText(
  (text) => text.paragraph1.normal,
  () => ({ fontWeight: '400' }),
);
export const FieldName = kitText(
  (text) => text.header4.normal,
  () => ({ fontWeight: '400' }),
);
export const MeasurementText = kitText((text) => text.paragraph1.normal);
