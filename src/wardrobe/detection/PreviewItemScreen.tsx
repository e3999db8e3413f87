import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { useExperiments } from '@/state/experiments';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { AddItemFlow } from '../addItem';
import { sendFlowEvent } from '../addItemFlow';
import type { PreviewItemParams } from '../screens';

/** The only garment found on a photo, before it goes into the closet. */
export default function PreviewItemScreen({ route }: ScreenProps<PreviewItemParams>) {
  const { imageUri, onAcceptPress, hideRetakeButton, newFlow } = route.params;
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const { pop, goBack } = useTypedNavigation();
  const { addingItemToCloset } = useExperiments();
  const [isReady, setIsReady] = useState(false);
  const [isAccepting, setIsAccepting] = useState(false);

  function leave() {
    sendFlowEvent(AnalyticsEventsEnum.wardrobeAddedItemBack);
    goBack();
  }
  async function accept() {
    setIsAccepting(true);
    await onAcceptPress?.();
    setIsAccepting(false);
  }

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: Math.max(bottom, styles.page.padding) }]}>
      <NavBar title={strings.previewItemScreen_navTitle} onBackButtonPress={leave} />
      <View style={styles.picture}>
        <Image
          source={{ uri: imageUri }}
          alt=""
          contentFit="contain"
          onLoad={() => setIsReady(true)}
          onError={() => setIsReady(true)}
          style={styles.picture}
        />
        {!isReady && (
          <View style={styles.loading}>
            <LoadingOverlay title={strings.itemPhotoPreview_title} subTitle={strings.itemPhotoPreview_subTitle} />
          </View>
        )}
      </View>
      {isReady && onAcceptPress && (
        <View style={styles.buttons}>
          <LargeButton
            text={strings.addToWardrobe}
            withArrow={!isAccepting}
            isLoading={isAccepting}
            disabled={isAccepting}
            onPress={accept}
          />
          {addingItemToCloset.value && !hideRetakeButton && (
            <LargeButton
              secondary
              text={strings.retakePhoto}
              withReload
              iconBeforeTitle
              onPress={() => pop(newFlow === AddItemFlow.camera ? 1 : 2)}
              style={styles.retake}
            />
          )}
        </View>
      )}
    </View>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, padding: spacing.medium, paddingHorizontal: 0, backgroundColor: colors.white },
    picture: { flex: 1 },
    loading: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
    buttons: { paddingHorizontal: spacing.medium, rowGap: spacing.extraSmall },
    retake: { borderColor: 'transparent' },
  });
