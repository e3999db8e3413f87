import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomCamera } from '@/analysis/CustomCamera';
import { KeptPhoto } from '@/analysis/KeptPhoto';
import { useShutter } from '@/analysis/useShutter';
import { useUnsentPhotos } from '@/api/unsentPhotos';
import { openSettings } from '@/device/phoneSettings';
import { useTimer } from '@/general/timers';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { useExperiments } from '@/state/experiments';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { sendFlowEvent } from '@/wardrobe/addItemFlow';
import { garmentPhoto } from '@/wardrobe/garmentPhoto';
import { useSelectFromGallery } from '@/wardrobe/useSelectFromGallery';
import { CameraFlowType } from '../flows';
import type { CameraWithGalleryParams } from '../screens';
import { useAIStylistV2Context } from '../useAIStylistV2Context';
import { GalleryButton } from './GalleryButton';
import { OrientationNotice } from './OrientationNotice';

/**
 * Milliseconds that the phone has to say whether the app may use the camera. After that, the page says that it may
 * not.
 */
const patienceMs = 400;
const galleryDelayMs = 500;

/** The camera for garments, with a button for the user's photos. It passes the photo to its caller and stays open. */
export default function CameraWithGalleryScreen({ route }: ScreenProps<CameraWithGalleryParams>) {
  const { onTakeImage, onTakeImages, selectionLimit, flowType, openGallery, sourcePath, onBackButtonPress } =
    route.params;
  const { addingItemToCloset } = useExperiments();
  const isDark = addingItemToCloset.value && sourcePath !== 'onboarding'; // the onboarding keeps its light colors
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const stylist = useAIStylistV2Context();
  const [isGiven, setIsGiven] = useState<boolean>();
  const [keptPhoto] = useUnsentPhotos(garmentPhoto);
  /** The photo for which the next page opens. It isn't offered again before the user is back. */
  const [handedOn, setHandedOn] = useState<string>();
  useFocusEffect(useCallback(() => setHandedOn(undefined), []));
  function handOn(photo: string, fromCamera: boolean) {
    setHandedOn(photo);
    garmentPhoto.keep([photo]);
    onTakeImage(photo, fromCamera);
  }
  const { cameraRef, takePhoto } = useShutter({ onPhoto: (photo) => handOn(photo, true), onError() {} });
  const selectFromGallery = useSelectFromGallery({
    selectionLimit,
    flowType,
    sendFlowEvent: flowType === CameraFlowType.wardrobe ? sendFlowEvent : stylist.sendFlowEvent,
  });
  const choosePhotos = () =>
    selectFromGallery({
      onImageSelected: handOn,
      onImagesSelected: onTakeImages && ((photos) => onTakeImages(photos.slice(0, 10), false)),
    });

  useTimer(() => setIsGiven((answer) => answer ?? false), patienceMs);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.AIStylistCameraView), []);
  useTimer(choosePhotos, openGallery && isGiven && isDark && isFocused ? galleryDelayMs : null);

  return (
    <View style={[styles.page, isDark && styles.darkPage, { paddingTop: top, paddingBottom: bottom }]}>
      <NavBar
        dark={isDark}
        title={isDark ? strings.takeNewPhotoCameraTitle : strings.camera}
        onBackButtonPress={onBackButtonPress}
      />
      <View style={styles.camera}>
        <CustomCamera
          cameraRef={cameraRef}
          cameraType="back"
          isPermissionGiven={Boolean(isGiven)}
          setIsPermissionGiven={setIsGiven}
        />
        {isGiven === false && (
          <Text style={[styles.noPermission, isDark && styles.lightText]}>{strings.noPermissions}</Text>
        )}
        <OrientationNotice />
        {keptPhoto && keptPhoto !== handedOn && (
          <View style={styles.kept}>
            <KeptPhoto photo={keptPhoto} onPress={() => handOn(keptPhoto, true)} />
          </View>
        )}
      </View>
      <View style={styles.controls}>
        <GalleryButton isDark={isDark} hasCaption={!isDark} onPress={choosePhotos} />
        {isGiven === false ? (
          <LargeButton text={strings.cameraWithGallery_button} onPress={openSettings} style={styles.settings} />
        ) : (
          <Touchable
            aria-label={strings.takePhoto}
            disabled={!isGiven}
            onPress={takePhoto}
            style={[styles.ring, isDark && styles.lightRing]}
          >
            <View style={[styles.shutter, isDark && styles.lightShutter]} />
          </Touchable>
        )}
        <View style={styles.counterweight} />
      </View>
    </View>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    darkPage: { backgroundColor: colors.black2 },
    camera: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
    noPermission: { ...text.header4.normal, ...textSize(18), textAlign: 'center', marginHorizontal: spacing.large },
    lightText: { color: colors.white },
    kept: { position: 'absolute', bottom: spacing.medium, alignSelf: 'center' },
    controls: {
      minHeight: 104,
      paddingHorizontal: spacing.large,
      paddingVertical: spacing.medium,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    ring: { padding: 5, borderRadius: 35, borderWidth: 3, borderColor: colors.black1 },
    lightRing: { borderColor: colors.white },
    shutter: { width: 50, height: 50, borderRadius: 25, backgroundColor: colors.black1 },
    lightShutter: { backgroundColor: colors.white },
    settings: { width: '60%' },
    counterweight: { width: 40 },
  });
