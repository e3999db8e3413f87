import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { resizePhoto } from '@/device/resizePhoto';
import { strings } from '@/i18n/strings';
import { rememberPlace, useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { showError } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Image } from '@/ui/Image';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useGoBack } from '@/ui/useGoBack';
import { useStyles } from '@/ui/useStyles';
import { garmentPhoto } from '@/wardrobe/garmentPhoto';
import { usePickedCategoryForShot } from '../older/usePickedCategoryForShot';
import type { ImageFitParams } from '../screens';

/** Shows the photo of a garment once more. The user accepts it or takes another one. */
export default function ImageFitToFramesScreen({ route }: ScreenProps<ImageFitParams>) {
  const { image, fromScreen, anotherServicesByPass } = route.params;
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack();
  const { navigate } = useTypedNavigation();
  const { provideToSMResults } = usePickedCategoryForShot();
  const [isResizing, setIsResizing] = useState(false);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.imgFitView, { fromScreen }), [fromScreen]);

  function retake() {
    garmentPhoto.drop([image]); // otherwise the camera would offer it again
    goBack();
  }
  function askCategory(photo: string) {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.wardrobeAddItemCatSelect);
    navigate(ScreenNames.categoryPickForImage, {
      image: photo,
      handlePick(category, done) {
        void provideToSMResults(photo, category, done);
        KivAnalytics.sendEvent(AnalyticsEventsEnum.wardrobeAddItemPhotoSent);
      },
    });
  }
  async function accept() {
    const isStillHere = rememberPlace();
    setIsResizing(true);
    try {
      const photo = await resizePhoto(image);
      setIsResizing(false);
      if (!isStillHere()) return; // the user has gone back to take another photo
      if (anotherServicesByPass) anotherServicesByPass(photo);
      else askCategory(photo);
    } catch {
      showError(strings.addItemsWithCards_resizeError); // "Done" stays disabled: only another photo helps
    }
  }

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <NavBar />
      <Image source={{ uri: image }} alt="" contentFit="contain" style={styles.photo} />
      <View style={styles.buttons}>
        <Touchable hitSlop={12} onPress={retake}>
          <Text style={styles.button}>{strings.reshoot}</Text>
        </Touchable>
        <Touchable hitSlop={12} disabled={isResizing} aria-busy={isResizing} onPress={accept}>
          <Text style={[styles.button, isResizing && styles.off]}>{strings.done}</Text>
        </Touchable>
      </View>
    </View>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    photo: { flex: 1 },
    buttons: { flexDirection: 'row', justifyContent: 'space-between', margin: spacing.medium, marginTop: 34 },
    button: text.header3.normal,
    off: { color: colors.gray2 },
  });
