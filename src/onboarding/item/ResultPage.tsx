import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LargeButton } from '@/ui/LargeButton';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { SlideHeading } from '../slides/SlideHeading';

interface Props {
  title: string;
  buttonText: string;
  onPress: () => void;
  children: ReactNode;
}

/** One of the steps that explain a garment. Its button isn't debounced. */
export function ResultPage({ title, buttonText, onPress, children }: Props) {
  const styles = useStyles(pageStyles);
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <SlideHeading style={styles.title}>{title}</SlideHeading>
      <View style={styles.content}>{children}</View>
      <LargeButton
        text={buttonText}
        withArrow
        activeButtonColor={colors.carnation}
        WrapComponent={Touchable}
        onPress={onPress}
        style={styles.button}
      />
    </View>
  );
}

const pageStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    title: { marginTop: spacing.medium, marginHorizontal: spacing.medium },
    content: { flex: 1, minHeight: 0, justifyContent: 'center' },
    button: { marginHorizontal: spacing.medium, marginBottom: spacing.small },
  });
