import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { StyletypeParams } from '../screens';
import { BodyTypeQuestion } from './BodyTypeQuestion';
import { useRetakeData } from './useRetakeData';

/** The first step of the short retake: asks for the body type. */
export default function RetakeStyleType({ route }: ScreenProps<StyletypeParams['retakeStyleType']>) {
  const { fromScreen } = route.params;
  const styles = useStyles(pageStyles);
  const { navigate } = useTypedNavigation();
  const { data, change } = useRetakeData();
  const { shape } = data;

  function choose(option: number) {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.bodyAnalysisBodyTypeSelect, { fromScreen });
    change({ shape: option });
  }

  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.retakeStyleType_navbar} />
      <BodyTypeQuestion shape={shape} onChange={choose} />
      <LargeButton
        text={strings.continue}
        onPress={() => navigate(ScreenNames.changeHeight, { shape, fromScreen })}
        style={styles.button}
      />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white }, button: { margin: spacing.medium } });
