import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTimer } from '@/general/timers';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { useNavigationParamsContext } from '@/state/navigationParams';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { MyStyleFormulaV2Content, type StyleFormulaContentHandle } from '../MyStyleFormulaV2Content';
import type { StyleFormulaParams } from '../screens';

/** The style formula's page. It opens at the top, or at the preferences. */
export default function MyStyleFormulaScreen({ route }: ScreenProps<StyleFormulaParams['myPreferences']>) {
  const { setStyleFormulaEditFlow } = useNavigationParamsContext();
  const content = useRef<StyleFormulaContentHandle>(null);
  const { top } = useSafeAreaInsets();
  const styles = useStyles(pageStyles);
  useFocusEffect(useCallback(() => setStyleFormulaEditFlow('Style Profile'), [setStyleFormulaEditFlow]));
  // after 100 ms the page has its layout
  useTimer(() => content.current?.scrollToPreferences(), route.params?.atPreferences ? 100 : null);
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <NavBar title={strings.styleFormulaModal_navbar} />
      <MyStyleFormulaV2Content ref={content} />
    </View>
  );
}

const pageStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.grayish } });
