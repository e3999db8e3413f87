import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { useHint } from '@/state/hint';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { CloseButton } from '@/ui/buttons';
import { NavBarEdit } from '@/ui/controls/NavBarEdit';
import { NavBar } from '@/ui/NavBar';
import { OutfitsLoaderCircle } from '@/ui/skeletons';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { EditHint } from '../edit/EditHint';
import { LookClickableZonesLayout } from '../edit/LookClickableZonesLayout';
import { NotificationBanner } from '../edit/NotificationBanner';
import { useEditMode } from '../edit/useEditMode';
import { countSeenLook } from '../feedbackTip';
import { useNewestLook } from '../lookChanges';
import { LookPreview } from '../parts/LookPreview';
import { TagsAndShareBlock } from '../parts/LookTags';
import { ShareButton } from '../parts/ShareButton';
import type { LookViewParams } from '../screens';
import { LookClothingItemsBlock } from './LookClothingItemsBlock';

/** One outfit: its picture, what it is for, and its items, each of which can be replaced. */
export default function LookScreen({ route }: ScreenProps<LookViewParams>) {
  const { look: given, title, setLookItem, eventPrefix = '', hideEdit = false, disablePress } = route.params;
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const { look, isChanging, attempts } = useNewestLook(given);
  const { isEditing, startEditing, stopEditing } = useEditMode(attempts);
  const hint = useHint('isNotificationBannerInSubscriptionLooksVisible', 'false');

  const countVisit = useEffectEvent(() => {
    KivAnalytics.sendEvent(eventPrefix + AnalyticsEventsEnum.outfitsOutfitView);
    countSeenLook();
  });
  useEffect(() => countVisit(), []);
  const handBack = useEffectEvent(() => {
    if (look !== given) setLookItem?.(look);
  });
  useEffect(() => handBack(), [look]);

  function edit() {
    KivAnalytics.sendEvent(eventPrefix + AnalyticsEventsEnum.outfitClickOutfitEdit);
    hint.close();
    startEditing();
  }
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <StatusBar barStyle="dark-content" />
      <NavBar title={isEditing ? strings.editOutfit : title}>
        {isEditing ? (
          <CloseButton onPress={stopEditing} color="black" style={styles.close} />
        ) : (
          !hideEdit && <NavBarEdit onPress={edit} />
        )}
      </NavBar>
      {isChanging ? (
        <View style={styles.loader}>
          <OutfitsLoaderCircle style={styles.circle} />
        </View>
      ) : (
        <ScrollView contentContainerStyle={{ paddingBottom: bottom + 24 }}>
          <View style={{ width, height: width }}>
            <LookPreview look={look} />
            <LookClickableZonesLayout lookItem={look} isShown={isEditing} />
          </View>
          {isEditing && <EditHint style={styles.editHint} />}
          <TagsAndShareBlock lookItem={look} style={styles.tags}>
            <ShareButton lookPreview={look.preview} />
          </TagsAndShareBlock>
          <LookClothingItemsBlock look={look} disablePress={disablePress} />
        </ScrollView>
      )}
      {hint.isDue && !hideEdit && !isEditing && (
        <NotificationBanner
          text={strings.clickOnPencil}
          onPress={hint.close}
          pointerRight={22}
          style={[styles.hint, { top: top + 48 }]}
        />
      )}
    </View>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    close: { marginRight: spacing.medium },
    loader: { flex: 1, justifyContent: 'center' },
    circle: { backgroundColor: colors.white },
    tags: { minHeight: 36, margin: spacing.medium },
    editHint: { marginTop: spacing.small, marginHorizontal: spacing.medium },
    hint: { position: 'absolute', left: spacing.extraSmall, right: spacing.extraSmall },
  });
