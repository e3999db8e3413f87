import { appAnalytics } from '@/device/appAnalytics';
import { attribution } from '@/device/attribution';
import { crashReports } from '@/device/crashReports';
import { sessionRecording } from '@/device/sessionRecording';
import { attempt, type Params, sendEvent as send } from './analytics';
import { AnalyticsEventsEnum as events } from './events';

function setCurrentScreen(screen: { screen_class: string; screen_name: string }) {
  void attempt(() => appAnalytics.screen(screen));
}

/** Reports what the user does. Nothing here rejects or holds up its caller. */
export const KivAnalytics = {
  sendEvent: (name: string, params: Params = {}) => send(name, params),
  _sendEvent: send,

  /** Reports a screen view, named by its event: "onboarding_q3_view" is the screen "q3" of "onboarding". */
  logScreenView(name?: string) {
    if (!name) return;
    send(name, {});
    const [screen_class, screen_name = screen_class] = name.split('_');
    if (screen_class) setCurrentScreen({ screen_class, screen_name });
  },
  /** Reports a screen view without an event. */
  _setCurrentScreen: setCurrentScreen,

  /**
   * Tells the outside services who the user is. Each is called by itself, so that one failure doesn't affect the
   * others.
   */
  _setUserId(id?: string) {
    void attempt(() => sessionRecording.setUserId(id));
    void attempt(() => attribution.setUserId(id));
    void attempt(() => crashReports.setUser(id));
    void attempt(() => appAnalytics.setUserId(id));
  },

  errorBoundaryCatchedError(error: unknown, info: string) {
    void attempt(() => appAnalytics.log(info));
    void attempt(() => appAnalytics.recordError(error));
    send(events.ErrorBoundary_show_reset, { error: String(error), info });
  },
  errorBoundaryResetPress: () => send(events.ErrorBoundary_reset_button_press),

  PWCFinish: () => send(events.PWCFinish, {}),
  GIFinish: () => send(events.GIFinish, {}),
  profileLogin: () => send(events.profileLogin, {}),
  acceptLicenseAgreement: () => send(events.AcceptLicenseAgreement, {}),
  styleGuidePhotoSubmit: () => send(events.StyleGuidePhotoSubmit),
  feedbackSubmit: () => send(events.FeedbackSubmit),
  feedbackStart: (screen: string) => send(events.FeedbackStart, { [events.FeedbackStartScreen]: screen }),
  restorePassSubmit: () => send(events.RestorePassSubmit),
  login: () => send(events.Login),
  registration: () => send(events.Registration),
  registrationStart: (screen: string) => send(events.RegistrationStart, { [events.RegistrationStartScreen]: screen }),
  catalogueFilters: (gender: unknown, personalFilter: unknown) =>
    send(events.CatalogueFilters, {
      [events.CatalogueFiltersGender]: gender,
      [events.CatalogueFiltersPersonalFilter]: personalFilter,
    }),
  productItemView: (item: unknown, screen: string) =>
    send(events.ProductItemView, { [events.ProductItemViewItem]: item, [events.ProductItemViewScreen]: screen }),
  addToFavorites: (type: string, screen: string) =>
    send(events.AddToFavorites, { [events.AddToFavoritesType]: type, [events.AddToFavoritesScreen]: screen }),
  howToWearPhotoSubmit: () => send(events.HowToWearPhotoSubmit),
  howToWearItemSubmit: (item: unknown) => send(events.HowToWearItemSubmit, { [events.HowToWearItemSubmitItem]: item }),
  applicationOpened: () => send(events.ApplicationOpened),
  styleGuideTopicGoTo: (topic: string) =>
    send(events.StyleGuideTopicGoTo, { [events.StyleGuideTopicGoToTopic]: topic }),
  /** `message` is the push message itself. */
  fcmPushOpenedApp: (message: Params) => send(events.FCMPushOpenedApp, message),
};
