import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { JitterTouchableOpacity } from '../Touchable';
import type { Theme } from '../theme';
import { touchSlop } from '../touchSlop';
import { useStyles } from '../useStyles';

/** The short line by which a bottom sheet is grabbed. It lies over the sheet's upper edge and takes no space. */
export function ModalHeadLine({ onPress }: { onPress?: () => void }) {
  const styles = useStyles(lineStyles);
  return (
    <View style={styles.holder}>
      <JitterTouchableOpacity
        aria-label={onPress && strings.close}
        activeOpacity={1}
        hitSlop={onPress && touchSlop(lineHeight)}
        onDebouncedPress={onPress} // acts on every press
        style={styles.line}
      />
    </View>
  );
}

const lineHeight = 3;

const lineStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    holder: { width: 0, height: 0, alignSelf: 'center', alignItems: 'center', bottom: 6 },
    line: { width: 70, height: lineHeight, borderRadius: 20, backgroundColor: colors.gray4 },
  });
