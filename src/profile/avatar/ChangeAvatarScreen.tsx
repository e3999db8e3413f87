import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { thisUser } from '@/api/credentials';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { hideError, showError } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { CloseButton } from '@/ui/buttons';
import { Loader } from '@/ui/Loader';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { ProfileParams } from '../screens';
import { AvatarCamera } from './AvatarCamera';
import { SquareCrop } from './SquareCrop';
import { uploadAvatar } from './uploadAvatar';

/** Makes a photo the user's picture, cut to a square. Without a photo in the parameters, the camera opens first. */
export default function ChangeAvatarScreen({ route }: ScreenProps<ProfileParams['changeAvatar']>) {
  const [photo, setPhoto] = useState(route.params?.uri);
  const [isSaving, setIsSaving] = useState(false);
  const { setAccount } = useAccountContext();
  const { goBack } = useTypedNavigation();
  const { top, bottom } = useSafeAreaInsets();
  const styles = useStyles(pageStyles);

  /** The upload goes on if the user leaves meanwhile. */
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
    goBack();
  }

  return (
    <Unrecorded style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      {photo ? <SquareCrop uri={photo} isBusy={isSaving} onDone={save} /> : <AvatarCamera onPhoto={setPhoto} />}
      {isSaving && <Loader size="large" style={StyleSheet.absoluteFill} />}
      <View style={[styles.close, { top }]}>
        <CloseButton hitSlop onPress={goBack} />
      </View>
    </Unrecorded>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.black },
    close: { position: 'absolute', right: 0, padding: spacing.medium },
  });
