import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useHint } from '@/state/hint';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { dayOf, useWardrobeChallenge } from '../wardrobeChallenge';
import { OutfitCamera } from './OutfitCamera';
import { TakeOutfitPhotoIntro } from './TakeOutfitPhotoIntro';
import { UnsentPhoto } from './UnsentPhoto';
import { useOutfitPhoto } from './useOutfitPhoto';

/** The first step of the day's check-in: a photo of what the user wears. */
export default function TakeOutfitPhotoScreen() {
  const styles = useStyles(pageStyles);
  const { top } = useSafeAreaInsets();
  const intro = useHint(AsyncStorageKeys.outfitPhotoIntroPassed);
  const challenge = useWardrobeChallenge();
  const day = dayOf(challenge);
  const isKnown = challenge.duration !== null;
  const { send, isSending, unsent, discard } = useOutfitPhoto(day);
  useEffect(() => {
    if (isKnown) KivAnalytics.sendEvent(AnalyticsEventsEnum.closetChallengeUploadCameraView, { day });
  }, [isKnown, day]);

  if (intro.isDue) return <TakeOutfitPhotoIntro onButtonPress={intro.close} />;
  if (!intro.isClosed) return <View style={styles.page} />;
  return (
    <View style={styles.page}>
      {unsent ? (
        <UnsentPhoto photo={unsent} onRetry={() => send(unsent)} onDiscard={discard} />
      ) : (
        <OutfitCamera onPhoto={send} />
      )}
      <View style={[styles.header, { paddingTop: top }]}>
        <NavBar dark title={strings.outfitPhotoTitle} />
      </View>
      {isSending && (
        <View style={styles.cover}>
          <LoadingOverlay title={strings.previewItemScreen_title} subTitle={strings.previewItemScreen_subTitle} />
        </View>
      )}
    </View>
  );
}

const pageStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.black },
    header: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: `${colors.black}CC` },
    cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  });
