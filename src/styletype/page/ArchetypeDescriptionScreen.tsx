import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DialogueTypes, setActiveATCase } from '@/chat/starterCases';
import { strings } from '@/i18n/strings';
import { StyleFormulaOutfits } from '@/looks/StyleFormulaOutfits';
import { useUpdateOutfitsAfterChangeAtCt } from '@/looks/useUpdateOutfitsAfterChangeAtCt';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { OneSignalTags, useSendTagOncePerDayOnFocus } from '@/telemetry/pushTags';
import { FadingFooter, fadingFooterHeight } from '@/ui/FadingFooter';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { StyletypeParams } from '../screens';
import { type Advice, useLocalizedDescriptions } from '../texts/useLocalizedDescriptions';
import { EditStyleType } from './EditStyleType';
import { QuizInvitation } from './QuizInvitation';
import { ShapeItem } from './ShapeItem';
import { StyleTypeCard } from './StyleTypeCard';

/** The user's style type with a short description, style advice and outfits. The style course shows it as a preview. */
export default function ArchetypeDescriptionScreen({ route }: ScreenProps<StyletypeParams['archetypeResult']>) {
  const { preview = false } = route.params ?? {};
  const styles = useStyles(pageStyles);
  const { navigate, replace } = useTypedNavigation();
  const advice = useLocalizedDescriptions();
  useUpdateOutfitsAfterChangeAtCt();
  useSendTagOncePerDayOnFocus(OneSignalTags.lastOpenStyleType);
  useEffect(() => {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.styleProfileView);
    // the next chat with the stylist begins with the style type
    void setActiveATCase(DialogueTypes.adoptionAtWithoutAtChange);
  }, []);

  function openRecommendation(atd: Advice) {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.SPRecommendationOpen + atd.title_key);
    navigate(ScreenNames.archetypeRecommendation, { atd });
  }

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.archetypeDescription_archetypeResultsTitle}>{!preview && <EditStyleType />}</NavBar>
      <PageScroll contentContainerStyle={[styles.content, preview && styles.aboveFooter]}>
        <QuizInvitation />
        <StyleTypeCard isPreview={preview} />
        <View style={styles.tiles}>
          {advice.map((topic) => (
            <ShapeItem key={topic.index} {...topic} onPress={() => openRecommendation(topic)} />
          ))}
        </View>
        {!preview && <StyleFormulaOutfits headerText={strings.archetypeDescription_outfitsHeader} />}
      </PageScroll>
      {preview && (
        <FadingFooter>
          <LargeButton
            text={strings.archetypeDescription_button}
            textWeight="600"
            withArrow
            onPress={() => replace(ScreenNames.elevateYourStyleFinish)}
          />
        </FadingFooter>
      )}
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { gap: spacing.small, padding: spacing.medium, paddingTop: spacing.extraSmall },
    aboveFooter: { paddingBottom: fadingFooterHeight },
    tiles: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      rowGap: spacing.small,
      marginBottom: spacing.large,
    },
  });
