import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/ui/BackButton';
import { Icon } from '@/ui/icons/Icon';
import { labels } from '@/ui/labels';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  canGoBack: boolean;
  canGoForward: boolean;
  onBack: () => void;
  onForward: () => void;
}

/** Back and forward buttons above the lower edge of a web page. Each shows only if there is a page to go to. */
export function WebViewNavigationBottomBar({ canGoBack, canGoForward, onBack, onForward }: Props) {
  const styles = useStyles(barStyles);
  return (
    <View style={styles.bar}>
      <View style={styles.half}>{canGoBack && <BackButton onPress={onBack} style={styles.button} />}</View>
      <View style={styles.half}>
        {canGoForward && (
          <Touchable aria-label={labels.forward} onPress={onForward} style={styles.button}>
            <Icon name="forward" />
          </Touchable>
        )}
      </View>
    </View>
  );
}

const barStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      flexDirection: 'row',
      alignItems: 'flex-end',
      pointerEvents: 'box-none',
    },
    half: { flex: 1, alignItems: 'center', pointerEvents: 'box-none' },
    button: {
      width: 60,
      height: 48,
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: spacing.large,
      borderWidth: 1,
      borderColor: colors.gray29,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.white,
    },
  });
