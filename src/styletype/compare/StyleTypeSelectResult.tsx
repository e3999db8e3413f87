import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { StyleTypeSelectResultComponent } from '../StyleTypeSelectResultComponent';
import type { StyleTypeSelectResultParams } from '../screens';

/** The end of a new analysis: asks which of two style types the user wants. */
export default function StyleTypeSelectResult({ route }: ScreenProps<StyleTypeSelectResultParams>) {
  const styles = useStyles(pageStyles);
  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.results} />
      <StyleTypeSelectResultComponent {...route.params} />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
