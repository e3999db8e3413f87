import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { crashReports } from '@/device/crashReports';
import { fill, strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { showError } from '@/state/events';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ClothesDetectionErrors } from '../addItem';
import type { DetectionScreenParams } from '../screens';
import { DetectionContent } from './DetectionContent';
import { PhotosOnTheirWay } from './PhotosOnTheirWay';
import { useAcceptItems } from './useAcceptItems';
import { hasFailed, isFound, isUnreadable, type Photo, useDetection } from './useDetection';

/** Finds the garments on the user's photos and asks which of them to take. `onButtonPress` opens the next screen. */
export default function UserClothingItemsDetectionScreen({ route }: ScreenProps<DetectionScreenParams>) {
  const { uploadData, title, buttonText, selectType, feature, hideRetakeButton, newFlow } = route.params;
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const { replace, goBack, isFocused } = useTypedNavigation();
  const { accept, hasPreview, reportFound, reportPreview } = useAcceptItems(route.params);
  const [hasChoice, setHasChoice] = useState(false);
  const { photos, retry } = useDetection(uploadData, { ...route.params, onSettled: settle });
  const items = photos.filter(isFound).flatMap(({ result }) => result.items);

  function settle(all: Photo[]) {
    // a reminder has opened another screen: the user chooses when they are back
    if (!isFocused()) return setHasChoice(true);
    const found = all.filter(isFound).flatMap(({ result }) => result.items);
    if (found.length === 0) return giveUp(all);
    reportFound(found.length);
    if (all.length > 1 || found.length > 1) return setHasChoice(true);
    const acceptIt = () => accept(found, () => true);
    if (!hasPreview) return void acceptIt().then(() => setHasChoice(true)); // after a failure the user can try again
    const { slices_info } = found[0];
    const imageUri = (slices_info[1] ?? slices_info[0])?.url ?? '';
    replace(ScreenNames.previewItemScreenV2, { hideRetakeButton, newFlow, imageUri, onAcceptPress: acceptIt });
    reportPreview();
  }

  function giveUp(all: Photo[]) {
    if (all.every(isUnreadable)) {
      goBack(); // to choose other photos
      return showError(strings.addItemsWithCards_resizeError);
    }
    const worst = all.find(hasFailed) ?? all[0];
    const error = (worst?.result as { error?: ClothesDetectionErrors })?.error ?? ClothesDetectionErrors.noItemFound;
    const isLine = error === ClothesDetectionErrors.connectionError;
    if (error !== ClothesDetectionErrors.noItemFound)
      crashReports.message(isLine ? 'Posting one to many shots connection error' : 'Error posting one to many shots', {
        error,
      });
    route.params.onOpenErrorScreen(error, { feature });
  }

  const settled = photos.filter(({ result }) => result).length;
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: Math.max(bottom, styles.page.padding) }]}>
      <NavBar title={hasChoice ? title : strings.itemsDetectionScreen_navTitle} />
      {hasChoice ? (
        <DetectionContent
          photos={photos}
          selectType={selectType}
          buttonText={buttonText}
          onRetry={retry}
          onAcceptPress={(selected) => accept(items, ({ image_id }) => selected.has(image_id))}
        />
      ) : (
        <>
          <LoadingOverlay
            title={fill(
              strings.itemsDetectionScreen_loadingTitle,
              Math.min(settled + 1, uploadData.length),
              uploadData.length,
            )}
            subTitle={strings.itemsDetectionScreen_loadingSubtitle}
          />
          <PhotosOnTheirWay photos={photos} />
        </>
      )}
    </View>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, padding: spacing.medium, paddingHorizontal: 0, backgroundColor: colors.white },
  });
