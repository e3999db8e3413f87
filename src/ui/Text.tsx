import { type ReactNode, type Ref } from 'react';
import {
  Text as PlatformText,
  type StyleProp,
  type TextProps as PlatformTextProps,
  type TextStyle,
} from 'react-native';
import type { Theme } from './theme';
import { useTheme } from './UserThemeProvider';

export type TextProps = PlatformTextProps & { ref?: Ref<PlatformText>; children?: ReactNode };

/** The app's text. It keeps its size whatever size of text the phone is set to: sizes follow the window alone. */
export function Text({ style, ...rest }: TextProps) {
  return <PlatformText allowFontScaling={false} {...rest} style={[ownFace, style]} />;
}

/**
 * Android draws a text that names neither font, weight nor style in bold where the user wants bold text, but React Native
 * has measured it in regular: its end would be cut off.
 */
const ownFace: TextStyle = { fontStyle: 'normal' };

/** A text in one of the theme's styles. The caller's style lies over it, and over that whatever the text insists on. */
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
