import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { isAndroid } from '@/device/platform';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { clearAnalyticsTimeout } from './analyticsTimeout';
import { BackButton } from './BackButton';
import { checkIfSmallScreen, getScreenSize, moderateScale } from './scale';
import { Text } from './Text';
import type { TouchableProps } from './Touchable';
import { spacing, type Theme } from './theme';
import { fixedTextSize, textSize } from './typography';
import { useStyles } from './useStyles';

interface Props {
  title?: string;
  /** On dark backgrounds: title and chevron are white. */
  dark?: boolean;
  hideBackButton?: boolean;
  /** Drawn in place of the back button. */
  customLeftComponent?: ReactNode;
  /** Goes back one screen unless given. */
  onBackButtonPress?: TouchableProps['onPress'];
  /** Shrinks the bar. */
  isMinSize?: boolean;
  /** Drawn at the right end. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  headerWrapperStyle?: StyleProp<ViewStyle>;
}

const titleSize = checkIfSmallScreen() ? 20 : 24;
const longestLine = 28;
const lineSize = 20;
/** In relation to the font size. */
const meanLetterWidth = 0.52;
const minHeight = 20;

/** The header at the top of most screens. If it has a title, it reports a screen view. */
export function NavBar({ title = '', dark = false, isMinSize = false, children, ...props }: Props) {
  const styles = useStyles(barStyles, dark);
  const height = useBarHeight(isMinSize);
  useScreenView(title);
  const lines = title.length > longestLine ? splitTitle(title) : [title];
  return (
    <Animated.View style={[styles.bar, props.style, { height }]}>
      {title ? (
        <View style={[styles.titleBox, props.headerWrapperStyle]}>
          <Text role="heading" style={[styles.title, lines.length > 1 && styles.line, fitted(lines), props.textStyle]}>
            {lines.join('\n')}
          </Text>
        </View>
      ) : null}
      {props.customLeftComponent ??
        (props.hideBackButton ? <View /> : <BackButton dark={dark} onPress={props.onBackButtonPress} />)}
      {children}
    </Animated.View>
  );
}

/**
 * Returns a text size at which the longest line ends before the buttons at both ends, or false if the usual size fits.
 */
function fitted(lines: string[]) {
  const letters = Math.max(...lines.map((line) => line.length));
  const widest = (getScreenSize().width - 2 * 46) / (letters * meanLetterWidth);
  return widest < moderateScale(lines.length > 1 ? lineSize : titleSize) && fixedTextSize(widest);
}

/** Splits a title into two lines with equally many words; an odd one goes to the first. */
export function splitTitle(title: string): [string, string] {
  const words = title.split(' ');
  const half = Math.ceil(words.length / 2);
  return [words.slice(0, half).join(' '), words.slice(half).join(' ')];
}

function useBarHeight(isMinSize: boolean) {
  const [height] = useState(() => new Animated.Value(spacing.navBarHeight));
  const goal = useRef(spacing.navBarHeight);
  useEffect(() => {
    const toValue = isMinSize ? minHeight : spacing.navBarHeight;
    if (toValue === goal.current) return;
    goal.current = toValue;
    Animated.timing(height, { toValue, duration: 300, useNativeDriver: false }).start();
  }, [height, isMinSize]);
  return height;
}

/** Reports the title when the header first shows and when it changes, not when its screen comes back into view. */
function useScreenView(title: string) {
  const navigation = useContext(NavigationContext);
  const report = useEffectEvent((screen_name: string) => {
    clearAnalyticsTimeout();
    const screens = navigation?.getState()?.routeNames;
    if (screen_name && screens) KivAnalytics._setCurrentScreen({ screen_class: screens.at(-1) ?? '', screen_name });
  });
  useEffect(() => report(title), [title]);
}

const barStyles = ({ colors, text }: Theme, dark: boolean) =>
  StyleSheet.create({
    bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', width: '100%' },
    titleBox: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      marginHorizontal: isAndroid ? 15 : 0,
    },
    title: {
      ...text.header2.bold,
      ...textSize(titleSize),
      textAlign: 'center',
      color: dark ? colors.white : colors.black1,
    },
    line: { ...textSize(lineSize, 22), letterSpacing: -0.3 },
  });
