import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { OptionButton } from '@/ui/buttons';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { ColortypeComlexionCard } from './ColortypeComlexionCard';

type Params = { showElevateModal?: () => void } | undefined;

/** The result of the color analysis, with two ways to change it. */
export default function ColorAnalysisResultsWithOptionsScreen({ route }: ScreenProps<Params>) {
  const styles = useStyles(pageStyles);
  const { goBack } = useTypedNavigation();
  const { selectedColorTypeTask: task, color_type_id } = useAccountContext();
  useEffect(() => KivAnalytics.sendEvent('Color_Analysis_finish'), []);
  function leave() {
    goBack();
    route.params?.showElevateModal?.();
  }
  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.results} onBackButtonPress={leave} />
      <ScrollView contentContainerStyle={styles.content}>
        {task && <ColortypeComlexionCard task={{ ...task, color_type_id: color_type_id ?? task.color_type_id }} />}
        <OptionsWrapper />
      </ScrollView>
    </SafeAreaView>
  );
}

function OptionsWrapper() {
  const { colors } = useTheme();
  const styles = useStyles(pageStyles);
  const { navigate } = useTypedNavigation();
  return (
    <View style={styles.options}>
      <Text style={styles.header}>{strings.colorAnalysisOptions_header}</Text>
      <OptionButton
        text={strings.colorAnalysisOptions_firstOption}
        backGroundColor={colors.primary}
        rootStyle={styles.option}
        onPress={() => navigate(ScreenNames.chooseColortype)}
      />
      <OptionButton
        text={strings.colorAnalysisOptions_secondOption}
        backGroundColor={colors.primary}
        rootStyle={styles.option}
        onPress={() => navigate(ScreenNames.colorAnalysisInstruction)}
      />
    </View>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { padding: spacing.medium, rowGap: 30 },
    options: { rowGap: spacing.small },
    header: { ...text.header4.normal, width: 220, alignSelf: 'center', textAlign: 'center' },
    option: { marginHorizontal: 0 },
  });
