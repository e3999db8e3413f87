import { showDialog } from '@/device/dialog';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';

/** Returns a function that invites the user to take the selfie that determines their types. */
export function useMyStyleInvite() {
  const navigation = useTypedNavigation();
  return () => {
    const fromScreen = getCurrentRoute(navigation)?.name;
    const openSelfie = () => navigation.navigate(ScreenNames.takePhotoInstructionNew, { fromScreen });
    showDialog('', strings.styleFormula_myStyleInvitation, [
      { text: strings.ok },
      { text: strings.styleFormula_passMyStyle, onPress: openSelfie },
    ]);
  };
}
