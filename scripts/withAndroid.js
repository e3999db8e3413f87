const { AndroidConfig, CodeGenerator, withAndroidManifest, withMainActivity } = require('expo/config-plugins');

/**
 * The app goes on when the user changes the size of pictures and texts, turns on bold ones, or connects a keyboard or a
 * selfie stick: else all open screens are gone. expo-localization adds the language.
 */
const bearable = ['density', 'fontScale', 'fontWeightAdjustment', 'navigation'];

/** Android hands a returning app the link or push that once began it, as if it were new. */
const forgetOldIntent = `    val isReturning = savedInstanceState != null ||
      (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isReturning) setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))`;

/** One that comes while the app is only starting is found as its first. */
const keepNewIntent = `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`;

/** Tablets and unfolded phones turn the app and stretch it otherwise, whatever app.json says of its orientation. */
const stayUpright = {
  $: { 'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY', 'android:value': 'true' },
};

/** A backend on the same desk has no certificate: a release build for a demo may talk to it, too. */
const isOnDesk = /^http:/.test(process.env.EXPO_PUBLIC_API_HOST ?? '');

/** What app.json can't say of the Android app, for `expo prebuild`. */
module.exports = function withAndroid(config) {
  const withManifest = withAndroidManifest(config, (file) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
    if (isOnDesk) app.$['android:usesCleartextTraffic'] = 'true';
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(file.modResults);
    const known = activity.$['android:configChanges'].split('|');
    activity.$['android:configChanges'] = [...new Set([...known, ...bearable])].join('|');
    activity.property = [stayUpright];
    return file;
  });
  return withMainActivity(withManifest, (file) => {
    const add = (tag, newSrc, anchor, offset) => {
      const { contents: src } = file.modResults;
      file.modResults.contents = CodeGenerator.mergeContents({
        src,
        tag,
        newSrc,
        anchor,
        offset,
        comment: '//',
      }).contents;
    };
    add('old-intent', forgetOldIntent, /super\.onCreate\(/, 0);
    add('new-intent', keepNewIntent, /class MainActivity/, 1);
    return file;
  });
};
