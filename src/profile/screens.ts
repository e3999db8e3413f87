import type { Registry } from '@/navigation/registry';
import type { IProfileFiltersEnum } from '@/state/enums';
import type { UnifiedEmailAuthState } from './signIn/unifiedEmailAuthState';
import type { SignInParams } from './signIn/useEnterApp';

/** `skipDisabled`: the user came from the intro, and "Skip" leads back there. */
type EntryParams = NonNullable<SignInParams>['params'];
type RegistrationParams = (EntryParams & { hideSkip?: boolean; fromNavRules?: boolean }) | undefined;

export type ProfileParams = {
  /** `showNavBar`: shows a back button, which the tab's first screen doesn't need. */
  profileScreenV2: { showNavBar?: boolean } | undefined;
  profileMain: undefined;
  profileSettings: undefined;
  contacts: undefined;
  login: EntryParams;
  loginWithoutSwipe: EntryParams;
  registration: RegistrationParams;
  registrationWithoutSwipe: RegistrationParams;
  unifiedEmailAuth: { email?: string; state?: UnifiedEmailAuthState } | undefined;
  /** Texts that replace the usual ones. `resend` sends the mail again; without it there is no button for that. */
  emailConfirmation: { title?: string; subTitle?: string; resend?: () => void } | undefined;
  restorePassword: undefined;
  /** `bottomText` is followed by our support's address. `state` and `email` are passed on to the sign-in by e-mail. */
  successOperation: {
    bodyText: string;
    buttonText: string;
    bottomText?: string;
    state?: UnifiedEmailAuthState;
    email?: string;
  };
  changePassword: undefined;
  /** The photo to cut to a square. Without one, the camera opens. */
  changeAvatar: { uri?: string } | undefined;
  myInformation: undefined;
  changeLanguage: undefined;
  feedback: undefined;
  /** `analyticsEvent`: reported when the filter is saved. */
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
