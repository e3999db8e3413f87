import type { SignIn } from '@/api/account';
import { anyone } from '@/api/api';
import { ApiAuth } from '@/api/apiAuth';
import { credentials } from '@/api/credentials';
import { Queries, type QueryConfig, readQuery, writeQuery } from '@/api/storeQueries';
import { appAnalytics } from '@/device/appAnalytics';
import { sleep } from '@/general/retries';
import { navigateByName, type useTypedNavigation } from '@/navigation/navigate';
import { updateUser } from '@/navigation/routeAfterSignIn';
import { ScreenNames, TabsEnum } from '@/navigation/screenNames';
import { setLoadingAfterEmailConfirmation } from '@/profile/confirmationOverlay';
import { userAgreedWithTerms } from '@/state/actions';
import { createStorage } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';
import type { AppDispatch } from '@/state/store';
import { setAnalyticsUserProperty } from '@/telemetry/analytics';
import { OneSignalSendTag, OneSignalTags } from '@/telemetry/pushTags';
import { KivAmplitudeAnalyticsPropertiesEnum } from '@/telemetry/userProperties';

export type LinkTarget = {
  dispatch: AppDispatch;
  navigation: ReturnType<typeof useTypedNavigation>;
  postAppStart: (force: boolean) => Promise<unknown>;
  hideSplashScreen: () => void;
};

/** Does what an attribution link asks for. Links with an unknown value do nothing. */
export async function followLink(value: string, secret: string | undefined, target: LinkTarget) {
  if (value === 'login_by_code' && secret) return signInByCode(secret, target);
  if (value === 'token_auth' && secret) return signInByToken(secret, target);
  if (value === 'figure_screen') return welcomeWebUser();
  if (value.startsWith('onboarding')) return openQuestion(value.replace('onboarding/', ''), target);
  if (value === 'app_to_web') return goOnFromWeb(target);
}

async function signInByCode(code: string, target: LinkTarget) {
  ApiAuth.abortEphemeralCreation();
  const status = await signIn(Queries.loginByToken(code), target);
  if (status === 200) return enter(target);
  ApiAuth.useTokenEngine = false; // an old link must not leave a new user without an account
  if (status !== 401 && status !== 404) return;
  agree(target);
  openOnboarding();
}

async function signInByToken(token: string, target: LinkTarget) {
  const status = await signIn(Queries.loginByNewToken(token), target);
  if (status === 200) await enter(target);
}

/**
 * Sends the request once more if the connection or the server fails: nothing on the screen would tell the user of the
 * failure.
 */
async function signIn(config: QueryConfig<SignIn>, { dispatch }: LinkTarget) {
  const { status } = await dispatch(writeQuery(config, anyone));
  if (status > 0 && status < 500) return status;
  await sleep(retryMs);
  return (await dispatch(writeQuery(config, anyone))).status;
}
const retryMs = 2000;

async function enter(target: LinkTarget) {
  agree(target);
  const { dispatch, navigation } = target;
  await updateUser({ dispatch, ownProps: { navigation }, handleQuizNotComplete: openOnboarding });
}

function agree({ dispatch, postAppStart }: LinkTarget) {
  dispatch(userAgreedWithTerms({ gender: null }));
  void postAppStart(true);
}

/** Opens the onboarding directly above the home tab. */
function openOnboarding() {
  navigateByName(ScreenNames.Root, { screen: TabsEnum.servicesTab });
  navigateByName(ScreenNames.onboarding, { onContinue: undefined });
}

function openQuestion(questionName: string, { hideSplashScreen }: LinkTarget) {
  hideSplashScreen();
  navigateByName(ScreenNames.onboarding, { questionName });
}

/** Users who began on the web sign in by e-mail. */
async function welcomeWebUser() {
  void appAnalytics.userProperty('web_user', 'true');
  OneSignalSendTag(OneSignalTags.webUser, 'true');
  void setAnalyticsUserProperty(KivAmplitudeAnalyticsPropertiesEnum.web_user, true);
  await createStorage(AsyncStorageKeys.webOnboarding).setItem('true');
  navigateByName(ScreenNames.intro, { hideClose: true, emailLoginOnly: true });
}

async function goOnFromWeb(target: LinkTarget) {
  setLoadingAfterEmailConfirmation(true);
  // at the very first launch the account is still being made
  for (let tries = 40; tries > 0 && !credentials.userId; tries--) await sleep(250);
  const { status, body } = await target.dispatch(readQuery(Queries.me()));
  setLoadingAfterEmailConfirmation(false);
  if (status !== 200 || !body) return;
  target.dispatch(userAgreedWithTerms({ gender: body.gender }));
  openQuestion('style_formula', target);
}
