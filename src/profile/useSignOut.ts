import { CommonActions } from '@react-navigation/native';
import { ApiAuth } from '@/api/apiAuth';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { forgetUser } from '@/state/forgetUser';
import { ActiveTab, setActiveTab } from '@/state/activeTab';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';

/** Gives the operation that signs the user out and begins anew: nothing of them stays on the phone, no way leads back. */
export function useSignOut() {
  const { dispatch } = useTypedNavigation();
  return async function signOut() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.profileLogOut);
    const forgetting = forgetUser();
    ApiAuth.logout(); // at once: work for the user that is still under way could keep something of them anew
    await forgetting;
    setActiveTab(ActiveTab.main);
    dispatch(CommonActions.reset({ routes: [{ name: ScreenNames.introAnimated }] }));
  };
}
