import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ExclamationMark } from './ExclamationMark';
import { Text } from './Text';
import type { Theme } from './theme';
import { textSize } from './typography';
import { useStyles } from './useStyles';

interface Props {
  title: string;
  text: string;
  textStyle?: StyleProp<TextStyle>;
  /** Marks the page in orange in place of red: nothing is broken, there is only no result. */
  isHarmless?: boolean;
  /** Stands above everything else, such as a close button. */
  header?: ReactNode;
  /** The buttons that lead on. */
  children: ReactNode;
}

/** A whole screen that says what went wrong. */
export function FailurePage({ title, text, textStyle, isHarmless, header, children }: Props) {
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: Math.max(bottom, styles.page.padding) }]}>
      {header}
      <View style={styles.middle}>
        <ExclamationMark size={60} backgroundColor={isHarmless ? undefined : styles.mark.color} />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={[styles.text, textStyle]}>{text}</Text>
      </View>
      <View style={styles.buttons}>{children}</View>
    </View>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, padding: spacing.medium, backgroundColor: colors.white },
    middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    mark: { color: colors.carnation },
    title: {
      ...text.header1.normal,
      fontWeight: '800',
      ...textSize(32, 38),
      textAlign: 'center',
      marginTop: spacing.large,
      marginBottom: spacing.small,
    },
    text: { ...text.header3.normal, fontWeight: '400', textAlign: 'center' },
    buttons: { rowGap: spacing.small },
  });
