import { StyleSheet, TouchableWithoutFeedback, View } from 'react-native';
import type { Theme } from '@/ui/theme';
import { touchSlop } from '@/ui/touchSlop';
import { useStyles } from '@/ui/useStyles';

/** The short line to grab a bottom sheet by. It lies over the sheet's upper edge and takes no room. */
export function ModalHeadLine({ onPress }: { onPress?: () => void }) {
  const styles = useStyles(lineStyles);
  const line = <View style={styles.line} />;
  return (
    <View style={styles.holder}>
      {onPress ? (
        <TouchableWithoutFeedback hitSlop={touchSlop(3)} onPress={onPress}>
          {line}
        </TouchableWithoutFeedback>
      ) : (
        line
      )}
    </View>
  );
}

const lineStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    holder: { width: 0, height: 0, alignSelf: 'center', alignItems: 'center', bottom: 6 },
    line: { width: 70, height: 3, borderRadius: 20, backgroundColor: colors.gray4 },
  });
