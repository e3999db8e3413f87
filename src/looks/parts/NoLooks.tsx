import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { WardrobeAnimatedEmptyList } from '@/ui/emptyStates';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Shown when a row or a list has no outfits. */
export function NoLooks({ text = strings.noItemsDefault }: { text?: string }) {
  const styles = useStyles(emptyStyles);
  return (
    <View style={styles.box}>
      <WardrobeAnimatedEmptyList style={styles.picture} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const emptyStyles = ({ text }: Theme) =>
  StyleSheet.create({
    box: { flexGrow: 1, height: 220, paddingHorizontal: 32, alignItems: 'center', justifyContent: 'center' },
    picture: { flexShrink: 1 },
    text: { ...text.paragraph1.normal, marginTop: 18, textAlign: 'center' },
  });
