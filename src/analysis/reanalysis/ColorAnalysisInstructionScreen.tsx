import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { exclaim, strings } from '@/i18n/strings';
import { usePSCompleted } from '@/navigation/guards';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { preloadScreen } from '@/navigation/stackScreens';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { Appearing } from './Appearing';
import { steps } from './steps';

/** Explains step by step how to take a selfie with true colors. */
export default function ColorAnalysisInstructionScreen() {
  const styles = useStyles(pageStyles);
  const { favorite_ct_task_id, color_type_id } = useAccountContext();
  const { replace, goBack } = useTypedNavigation();
  const [index, setIndex] = useState(0);
  useEffect(() => {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.elevateProfileSelfieInstructions);
    preloadScreen('colorAnalysisCamera');
  }, []);
  if (!favorite_ct_task_id && !color_type_id) return <NoColorsYet />;

  const step = steps[index];
  const isFirst = index === 0;
  const goOn = () => (index < steps.length - 1 ? setIndex(index + 1) : replace(ScreenNames.colorAnalysisCamera));
  return (
    <SafeAreaView style={styles.page}>
      <NavBar onBackButtonPress={() => (isFirst ? goBack() : setIndex(index - 1))} />
      <Text role="heading" style={styles.title}>
        {strings[step.title]}
      </Text>
      <ScrollView contentContainerStyle={styles.middle}>
        <Appearing key={index} duration={250}>
          {isFirst && (
            <Text style={styles.text}>
              <Icon name="notice" size={14} color={styles.mark.color} />
              {strings.colorAnalysis_disclaimer}
            </Text>
          )}
          <View style={styles.pictures}>
            {step.pictures.map((picture) => (
              <Image key={picture} source={picture} style={styles.picture} />
            ))}
          </View>
          <Text style={styles.text}>{strings[step.text]}</Text>
        </Appearing>
      </ScrollView>
      <View style={styles.buttons}>
        <LargeButton text={isFirst ? exclaim(strings.done) : strings[step.button]} onPress={goOn} />
        {isFirst && (
          <LargeButton
            text={strings.explore_button2}
            activeButtonColor={styles.later.backgroundColor}
            activeTextColor={styles.later.color}
            onPress={goBack}
          />
        )}
      </View>
    </SafeAreaView>
  );
}

/** A link can lead here before the user has a color type. */
function NoColorsYet() {
  const styles = useStyles(pageStyles);
  const { takeSelfie } = usePSCompleted();
  return (
    <SafeAreaView style={styles.page}>
      <NavBar />
      <View style={[styles.middle, styles.invitation]}>
        <Text role="heading" style={styles.title}>
          {strings.styleFormulaCards_colorTypeEmpty}
        </Text>
        <Text style={styles.text}>{strings.cosmetics_yourColor}</Text>
      </View>
      <View style={styles.buttons}>
        <LargeButton text={strings.cosmetics_start} onPress={takeSelfie} />
      </View>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    title: { ...text.header1.normal, textAlign: 'center', marginHorizontal: spacing.medium },
    middle: { flexGrow: 1, justifyContent: 'center', padding: spacing.medium },
    invitation: { gap: spacing.small },
    text: { ...text.header3.normal, fontWeight: '400', ...textSize(18, 24), textAlign: 'center' },
    mark: { color: colors.carnation },
    pictures: {
      flexDirection: 'row',
      justifyContent: 'space-evenly',
      gap: spacing.small,
      marginVertical: spacing.large,
    },
    picture: { height: 212, resizeMode: 'contain', flexShrink: 1 },
    buttons: { padding: spacing.medium },
    later: { backgroundColor: colors.white, color: colors.black },
  });
