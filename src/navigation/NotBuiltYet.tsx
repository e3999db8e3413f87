import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Stands where a screen is still to come: users meet it in tabs alone, and development builds say which it is. */
export function NotBuiltYet() {
  const { name } = useRoute();
  const styles = useStyles(pageStyles);
  return (
    <View style={styles.page}>
      <Text role="heading" style={styles.title}>
        {__DEV__ ? name : strings.notBuiltYet}
      </Text>
    </View>
  );
}

const pageStyles = ({ colors, text }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
    title: { ...text.header3.normal, color: colors.gray2 },
  });
