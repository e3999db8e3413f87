import type { Registry } from '@/navigation/registry';
import type { IProfileFiltersEnum } from '@/state/enums';
import type { SignInParams } from './signIn/useEnterApp';
import type { UnifiedEmailAuthState } from './signIn/unifiedEmailAuthState';

/** `skipDisabled`: the user came from the intro and gets back there. */
type EntryParams = NonNullable<SignInParams>['params'];
type RegistrationParams = (EntryParams & { hideSkip?: boolean; fromNavRules?: boolean }) | undefined;

export type ProfileParams = {
  /** `showNavBar`: the header has a back button, which the tab's first screen doesn't need. */
  profileScreenV2: { showNavBar?: boolean } | undefined;
  profileMain: undefined;
  profileSettings: undefined;
  contacts: undefined;
  login: EntryParams;
  loginWithoutSwipe: EntryParams;
  registration: RegistrationParams;
  registrationWithoutSwipe: RegistrationParams;
  unifiedEmailAuth: { email?: string; state?: UnifiedEmailAuthState } | undefined;
  /** Texts other than the usual ones, and what sends the mail again: without it that isn't offered. */
  emailConfirmation: { title?: string; subTitle?: string; resend?: () => void } | undefined;
  restorePassword: undefined;
  /** `bottomText` is followed by the address of our support. `state` and `email` are for the entry by e-mail. */
  successOperation: {
    bodyText: string;
    buttonText: string;
    bottomText?: string;
    state?: UnifiedEmailAuthState;
    email?: string;
  };
  changePassword: undefined;
  /** The photo to cut out; without one the camera takes it. */
  changeAvatar: { uri?: string } | undefined;
  myInformation: undefined;
  changeLanguage: undefined;
  feedback: undefined;
  /** A save is reported to analytics when `analyticsEvent` is given. */
  profileFilter: { filter: IProfileFiltersEnum; analyticsEvent?: string };
};

const registration = { load: () => import('./signIn/RegistrationScreen') };

export const profileScreens: Registry<ProfileParams> = {
  profileScreenV2: { load: () => import('./main/ProfileScreenV2') },
  profileMain: { load: () => import('./main/ProfileScreen') },
  profileSettings: { load: () => import('./main/ProfileSettingsScreen') },
  contacts: { load: () => import('./main/ContactsScreen') },
  login: { load: () => import('./signIn/LoginScreenV2') },
  loginWithoutSwipe: { load: () => import('./signIn/LoginScreen') },
  registration,
  registrationWithoutSwipe: registration,
  unifiedEmailAuth: { load: () => import('./signIn/UnifiedEmailAuthScreen') },
  emailConfirmation: { load: () => import('./signIn/EmailConfirmationScreen') },
  restorePassword: { load: () => import('./signIn/RestorePasswordScreen') },
  successOperation: { load: () => import('./signIn/SuccessOperationView') },
  changePassword: { load: () => import('./signIn/ChangePasswordScreen') },
  changeAvatar: { load: () => import('./avatar/ChangeAvatarScreen') },
  changeLanguage: { load: () => import('./main/LanguageScreen') },
  myInformation: { load: () => import('./main/MyInformationScreen') },
  feedback: { load: () => import('./feedback/FeedbackScreen') },
  profileFilter: { load: () => import('./filters/ProfileFilterScreen') },
};
