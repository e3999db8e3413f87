import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useNavigationParamsContext } from '@/state/navigationParams';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { MyStyleFormulaV2Content, type StyleFormulaContentHandle } from '../MyStyleFormulaV2Content';

/** The style formula's page. Who comes from the catalog's filters lands at the preferences and is led back there. */
export default function MyStyleFormulaScreen() {
  const { navigationParams, setNavigationParams, setStyleFormulaEditFlow } = useNavigationParamsContext();
  const { scrollToPreferences } = navigationParams;
  const { navigate, goBack } = useTypedNavigation();
  const content = useRef<StyleFormulaContentHandle>(null);
  const { top } = useSafeAreaInsets();
  const styles = useStyles(pageStyles);

  useFocusEffect(useCallback(() => setStyleFormulaEditFlow('Style Profile'), [setStyleFormulaEditFlow]));
  useFocusEffect(
    useCallback(() => {
      if (!scrollToPreferences) return;
      const timer = setTimeout(() => content.current?.scrollToPreferences(), 100); // the page has moved in by then
      return () => clearTimeout(timer);
    }, [scrollToPreferences]),
  );

  function leave() {
    if (!scrollToPreferences) return goBack();
    setNavigationParams({ scrollToPreferences: false });
    navigate(ScreenNames.catalogFilters);
  }

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <NavBar title={strings.styleFormulaModal_navbar} onBackButtonPress={leave} />
      <MyStyleFormulaV2Content ref={content} />
    </View>
  );
}

const pageStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.grayish } });
