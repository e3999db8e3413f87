import { useEffect, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { thisUser } from '@/api/credentials';
import { onBack } from '@/device/back';
import { strings } from '@/i18n/strings';
import { hideError, showError } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { CloseButton } from '@/ui/buttons';
import { useIsNewestSheet } from '@/ui/inFront';
import { Loader } from '@/ui/Loader';
import { BannerStack } from '@/ui/notifications/BannerStack';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { AvatarCamera } from './AvatarCamera';
import { SquareCrop } from './SquareCrop';
import { uploadAvatar } from './uploadAvatar';

interface Props {
  source: 'camera' | { uri: string };
  onClose: () => void;
}

/** Takes a photo unless there is one, cuts a square out of it and makes that the user's picture. */
export function ChangeAvatar({ source, onClose }: Props) {
  const [photo, setPhoto] = useState(source === 'camera' ? undefined : source.uri);
  const [isSaving, setIsSaving] = useState(false);
  const { setAccount } = useAccountContext();
  const isInFront = useIsNewestSheet(); // the app's own banners are hidden behind it
  const { top, bottom } = useSafeAreaInsets();
  const styles = useStyles(pageStyles);
  useEffect(
    () =>
      onBack(() => {
        onClose();
        return true;
      }),
    [onClose],
  );

  async function save(square: string) {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.profileChangeAvatar);
    hideError();
    setIsSaving(true);
    const user = thisUser();
    const avatar = await uploadAvatar(square, user);
    if (!user.isHere()) return;
    setIsSaving(false);
    if (!avatar) return showError(strings.somethingWentWrong);
    setAccount({ avatar });
    onClose();
  }

  return (
    <Modal animationType="fade" onRequestClose={onClose}>
      <Unrecorded style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        {photo ? <SquareCrop uri={photo} isBusy={isSaving} onDone={save} /> : <AvatarCamera onPhoto={setPhoto} />}
        <View style={[styles.close, { top }]}>
          <CloseButton hitSlop onPress={onClose} />
        </View>
        {isSaving && <Loader size="large" style={StyleSheet.absoluteFill} />}
      </Unrecorded>
      {isInFront && <BannerStack />}
    </Modal>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.black },
    close: { position: 'absolute', right: 0, padding: spacing.medium },
  });
