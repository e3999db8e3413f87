/**
 * Everything that a build can set. Each value comes from an environment variable EXPO_PUBLIC_<NAME>, which Expo writes
 * into the bundle. Without one the app uses the local backend. README.md lists all variables.
 */
const page = globalThis.location?.origin || 'http://localhost:8600';
const apiHost = process.env.EXPO_PUBLIC_API_HOST ?? `${page}/api/`;
/** The local backend serves everything whose address isn't set. */
const backend = apiHost.replace(/\/api\/?$/, '');

export const settings = {
  /** The backend, ending in "/api/". */
  apiHost,
  /** Instruction films, illustrations and other fixed media. */
  staticMediaUrl: process.env.EXPO_PUBLIC_STATIC_MEDIA_URL ?? `${backend}/static`,
  /** The same media, at the address that the style advice in the other languages uses: a delivery network. */
  staticMediaCdnUrl:
    process.env.EXPO_PUBLIC_STATIC_MEDIA_CDN_URL ?? process.env.EXPO_PUBLIC_STATIC_MEDIA_URL ?? `${backend}/static`,
  /** Analytics, crash reports, attribution, remote configuration and sign-in windows; an empty text turns them off. */
  outsideUrl: process.env.EXPO_PUBLIC_OUTSIDE_URL ?? `${backend}/outside`,
  /** The product's site with the terms of use and the privacy policy. */
  siteUrl: process.env.EXPO_PUBLIC_SITE_URL ?? `${backend}/site`,
  /** The weather service, up to its path "data/2.5". */
  weatherUrl: process.env.EXPO_PUBLIC_WEATHER_URL ?? `${backend}/outside`,
  /** The weather service's key for this app; the local backend asks for none. */
  weatherKey: process.env.EXPO_PUBLIC_OPEN_WEATHER_MAP_API_KEY,
  /** The service that measures the body by two photos, and its key for this app; the local one asks for none. */
  bodyScanUrl: process.env.EXPO_PUBLIC_BODY_SCAN_URL ?? `${backend}/outside/body_scan`,
  bodyScanKey: process.env.EXPO_PUBLIC_LOOK_3D_API_KEY ?? '',
  /** The messaging bot that takes feedback, its credential included, and the group chat that it writes to. */
  feedbackBotUrl: process.env.EXPO_PUBLIC_FEEDBACK_BOT_URL ?? `${backend}/outside/chat_bot`,
  feedbackChatId: process.env.EXPO_PUBLIC_FEEDBACK_CHAT_ID ?? '',
  /** Where users can become shareholders; an app link opens it. */
  crowdfundingUrl: process.env.EXPO_PUBLIC_CROWDFUNDING_URL ?? `${backend}/site/crowdfunding`,
  /** The survey that the home screen invites to. */
  surveyUrl: process.env.EXPO_PUBLIC_SURVEY_URL ?? `${backend}/site/survey`,
  /** The app's page in the store, where users rate it. */
  storeUrl: process.env.EXPO_PUBLIC_STORE_URL ?? `${backend}/site/store`,
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@orvelle.example',
  /** The backends between which the developer menu switches; each ends in "/api/". */
  devApiHost: process.env.EXPO_PUBLIC_DEV_API_HOST ?? apiHost,
  prodApiHost: process.env.EXPO_PUBLIC_PROD_API_HOST ?? apiHost,
  /** "1" shows the developer menu. */
  showDevMenu: process.env.EXPO_PUBLIC_SHOW_DEV_MENU === '1',
  /** Sent as feedback, this text turns the developer mode on and off. Without it, no text does. */
  developerCode: process.env.EXPO_PUBLIC_DEVELOPER_CODE ?? '',
  /** "1" adds the gallery of controls and screens to a production build, for tests. */
  showGallery: process.env.EXPO_PUBLIC_GALLERY === '1',
} as const;
