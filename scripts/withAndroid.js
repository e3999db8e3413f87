const { AndroidConfig, CodeGenerator, withAndroidManifest, withMainActivity } = require('expo/config-plugins');

/**
 * Changes of the phone's settings that don't restart the app, which would close all open screens: the size of pictures
 * and texts, bold texts, and a connected keyboard or selfie stick. expo-localization adds the language.
 */
const bearable = ['density', 'fontScale', 'fontWeightAdjustment', 'navigation'];

/** When the user returns to the app, Android hands it the link or push again that once started it. This removes it. */
const forgetOldIntent = `    val isReturning = savedInstanceState != null ||
      (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isReturning) setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))`;

/** A link or push that comes while the app is still starting replaces the one that the app will read as its first. */
const keepNewIntent = `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`;

/** Makes tablets and unfolded phones respect the orientation in app.json. Otherwise they turn and stretch the app. */
const stayUpright = {
  $: { 'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY', 'android:value': 'true' },
};

/** Whether the backend has no certificate, as on a developer's computer. Then a release build may use http, too. */
const isOnDesk = /^http:/.test(process.env.EXPO_PUBLIC_API_HOST ?? '');

/** Settings of the Android app that app.json doesn't have, for `expo prebuild`. */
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
