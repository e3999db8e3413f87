import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Services } from '@/analysis/services';
import { findSlice } from '@/api/findSlice';
import { showDialog } from '@/device/dialog';
import { strings } from '@/i18n/strings';
import { EffectNavigationRules } from '@/navigation/NavigationRulesProvider';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppSelector } from '@/state/hooks';
import { usePatchProfileStyleCourseAndUpdate } from '@/styleformula/usePatchProfileStyleCourseAndUpdate';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { OutfitsScreenLoader } from '@/ui/skeletons';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { AddToWardrobeButton } from '@/wardrobe/AddToWardrobeButton';
import { LookCard } from '../parts/LookCard';
import type { RecommendationsParams } from '../screens';
import { useGeneratedLooks } from './useGeneratedLooks';

/** "How to style": outfits made for a garment, a photo or its colors. Each appears once it is finished. */
export default function RecommendationsScreen({ route }: ScreenProps<RecommendationsParams>) {
  const { item, title, showButton, buttonHandler, isStyleCourse } = route.params;
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const { goBack, replace } = useTypedNavigation();
  const { looks, colors, isMaking } = useGeneratedLooks(route.params, () => {
    const message = item ? strings.failedGenerateFromItemMessage : strings.failedGenerateMessage;
    showDialog('', message, [{ text: 'OK', onPress: goBack }]);
  });
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.AIStylistHowToStyle), []);

  const rule = rules[useAppSelector(({ flowParams }) => flowParams.service) ?? ''];

  const markStep = usePatchProfileStyleCourseAndUpdate();
  const markDone = useEffectEvent(() => markStep('guide_how_to_style'));
  const isStepDone = Boolean(isStyleCourse && looks.length > 0);
  useEffect(() => {
    if (isStepDone) markDone();
  }, [isStepDone]);
  function finishStep() {
    markStep('guide_how_to_style');
    replace(ScreenNames.styleYourItems);
  }
  const goOn = isStyleCourse ? finishStep : showButton && buttonHandler;

  const button = [styles.button, { marginBottom: bottom + 16 }];

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <NavBar title={(item && title) || strings.recommendationsTitle} />
      {rule && <EffectNavigationRules ruleKey={rule} />}
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + 24 }}>
        <Source {...route.params} colors={colors} />
        {item && looks.length > 0 && (
          <Text role="heading" style={styles.heading}>
            {strings.recommendations}
          </Text>
        )}
        {looks.map((look) => (
          <LookCard key={look.look_id} lookItem={look} />
        ))}
        {isMaking && <OutfitsScreenLoader hideSkeletons={looks.length > 0} style={styles.loader} />}
      </ScrollView>
      {isStyleCourse && item && 'image_id' in item ? (
        <AddToWardrobeButton
          shot={{ image_id: item.image_id, item, compatibility: {} }}
          onAdd={(kept) => kept && goOn && goOn()}
          style={button}
        />
      ) : goOn ? (
        <LargeButton text={strings.continue} withArrow={isStyleCourse} onPress={goOn} style={button} />
      ) : null}
    </View>
  );
}

/** The limited action that counts as used, by the code of the service that leads here. */
const rules: Record<string, 'get_inspired' | 'play_with_colors' | undefined> = {
  [Services.HowToWear]: 'get_inspired',
  [Services.GameWithColors]: 'play_with_colors',
};

/** The garment, photo or colors that the outfits are made for. */
function Source({ item, imageUri, colors }: RecommendationsParams & { colors: string[] }) {
  const styles = useStyles(pageStyles);
  const slices = item && ('slices_info' in item ? item.slices_info : item.images?.[0]?.slices_info);
  const picture = item ? findSlice(slices, 121)?.url : imageUri;
  const name =
    item && 'title' in item ? item.title : item && 'additional_info' in item && item.additional_info?.item_title;
  return (
    <View style={styles.source}>
      {picture ? <Image source={{ uri: picture }} alt="" contentFit="contain" style={styles.picture} /> : null}
      {name ? <Text style={styles.name}>{name}</Text> : null}
      {colors.map((color, index) => (
        <View key={color} aria-label={`color${index}`} style={[styles.color, { backgroundColor: color }]} />
      ))}
    </View>
  );
}

const pageStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    source: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      gap: spacing.extraSmall,
      padding: spacing.medium,
    },
    picture: { width: 121, height: 110, marginRight: spacing.small, borderRadius: borderRadius.small },
    name: { ...text.header4.normal, flex: 1 },
    color: { width: 34, height: 34, borderRadius: borderRadius.extraSmall },
    heading: {
      ...text.header4.normal,
      marginHorizontal: spacing.medium,
      marginBottom: spacing.medium,
      textTransform: 'uppercase',
    },
    loader: { height: 'auto', paddingHorizontal: spacing.medium },
    button: { marginHorizontal: spacing.medium, marginTop: spacing.extraSmall },
  });
