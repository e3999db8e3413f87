import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLatest } from '@/api/latest';
import type { Shot } from '@/api/records';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { updateClothesMatch, updateWardrobeLooks } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { ToastContent } from '@/ui/ToastContent';
import { useToastContext } from '@/ui/ToastProvider';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { getCompabilityByImage } from '@/wardrobe/getCompabilityByImage';
import type { AnalyzePhotoParams } from '../screens';
import { LoadingSpinnerWithText } from './LoadingSpinnerWithText';

const toastMs = 5000;

/**
 * Makes a garment from the photo and judges it. If the user is on another screen when the result arrives, it is shown
 * once they come back to this one.
 */
export default function AnalyzePhotoScreen({ route }: ScreenProps<AnalyzePhotoParams>) {
  const { imageUri, ml_category_group_id, styleCourse } = route.params;
  const styles = useStyles(pageStyles);
  const navigation = useTypedNavigation();
  const { showToastWithComponent } = useToastContext();
  const analyses = useLatest();
  const isFocused = useIsFocused();
  const [end, setEnd] = useState<{ shot?: Shot; error?: unknown }>();

  function showResult(shot: Shot) {
    updateWardrobeLooks();
    updateClothesMatch();
    KivAnalytics.sendEvent(AnalyticsEventsEnum.AIStylistPhotoSent);
    navigation.popToTop();
    navigation.push(ScreenNames.matchResult, { shot, fromScreen: route.name, styleCourse });
  }
  function giveUp(error: unknown) {
    const message = error instanceof Error && error.message;
    showToastWithComponent({
      component: <ToastContent message={message || strings.analyzePhotoScreen_error} />,
      time: toastMs,
      toastKey: `dezovur_detecotr_toast-${Math.random()}`,
    });
    navigation.pop(3); // back to the camera
  }
  const analyze = useEffectEvent(() => {
    const turn = analyses.start();
    getCompabilityByImage({
      image_path: imageUri,
      ml_category_group_id,
      item_origin: 'ai_stylist',
      imageFolder: 'ai_stylist_clothes',
    }).then(
      (shot) => turn.isCurrent() && setEnd({ shot }),
      (error: unknown) => turn.isCurrent() && setEnd({ error }),
    );
  });
  useEffect(() => analyze(), []);

  const goOn = useEffectEvent(() => {
    if (end?.shot) showResult(end.shot);
    else if (end) giveUp(end.error);
  });
  useEffect(() => {
    if (isFocused) goOn();
  }, [isFocused, end]);

  return (
    <View style={styles.page}>
      <LoadingSpinnerWithText text={strings.analyzePhotoScreen_loading} />
    </View>
  );
}

const pageStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
