import { useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { useCloseScreens } from '../parts/useCloseScreens';
import type { ResultsParams } from '../screens';
import { archetypeTitle } from '../styleTypeTexts';
import { useLocalizedArchetypeDesc } from '../texts/useLocalizedArchetypeDesc';

/**
 * The result of the style-type quiz, with pictures that the user liked in it. It leads back to where the quiz was
 * opened.
 */
export default function ResultScreenV2({ route }: ScreenProps<ResultsParams>) {
  const styles = useStyles(pageStyles);
  const { height } = useWindowDimensions();
  const { archetype_id } = useAccountContext();
  const describe = useLocalizedArchetypeDesc();
  const leave = useCloseScreens([ScreenNames.quiz, ScreenNames.resultsV2]);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.elevateProfileQuizFinal), []);
  const [first, ...others] = route.params.images.slice(0, 3);
  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.results} onBackButtonPress={leave} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.caption}>{strings.styleType}</Text>
        <Text role="heading" style={styles.name}>
          {archetypeTitle(archetype_id)}
        </Text>
        <View style={[styles.collage, { width: height / 3, height: height / 3 }]}>
          <View style={styles.cell}>
            <Image source={first} alt="" contentPosition="top" style={styles.picture} />
          </View>
          <View style={styles.cell}>
            {others.map((picture) => (
              <View key={picture} style={styles.cell}>
                <Image source={picture} alt="" contentPosition="top" style={styles.picture} />
              </View>
            ))}
          </View>
        </View>
        <Text style={styles.text}>{describe(archetype_id)?.long}</Text>
      </ScrollView>
      <LargeButton text={strings.gotIt} onPress={leave} style={styles.button} />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { alignItems: 'center', padding: spacing.medium },
    caption: text.paragraph1.normal,
    name: { ...text.header2.normal, fontWeight: '600', marginBottom: spacing.medium },
    collage: { flexDirection: 'row', gap: 2, borderRadius: 20, overflow: 'hidden' },
    cell: { flex: 1, gap: 2 },
    picture: { width: '100%', height: '100%' },
    text: { ...text.header4.normal, fontWeight: '400', ...textSize(16, 24), marginTop: spacing.large },
    button: { margin: spacing.medium },
  });
