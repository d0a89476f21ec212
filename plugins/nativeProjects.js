const {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withAppDelegate,
  withMainActivity,
  withPlugins,
  withPodfile,
} = require('expo/config-plugins');

/** Adds lines above the one that `anchor` matches, or fails: a later template may look different. */
const insert = (mod, tag, anchor, newSrc) => (config) =>
  mod(config, (file) => {
    const options = { src: file.modResults.contents, tag, anchor, newSrc, offset: 0 };
    file.modResults.contents = CodeGenerator.mergeContents({
      ...options,
      comment: mod === withPodfile ? '#' : '//',
    }).contents;
    return file;
  });

/** The gateway's SDK waits for this notification when its app brings the user back. */
const withPaymentReturn = insert(
  withAppDelegate,
  'payment-return',
  /return super\.application\(app, open: url, options: options\)/,
  `    NotificationCenter.default.post(
      name: Notification.Name("ApplicationOpenURLNotification"), object: nil, userInfo: ["openUrl": url])`,
);

/** Firebase's Swift packages can't be linked statically, which the text reader's pods have to be: its pods can. */
const withFirebasePods = insert(
  withPodfile,
  'firebase-pods',
  /^prepare_react_native_project!/,
  '$RNFirebaseDisableSPM = true',
);

/**
 * What is tapped while the app starts comes before any package listens: JavaScript finds it here once it asks. A running
 * app hears of a notification twice, which `platform/push` expects.
 */
const withEarlyTaps = insert(
  withMainActivity,
  'early-taps',
  /override fun onCreate\(savedInstanceState: Bundle\?\)/,
  `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    if (intent.hasExtra("google.message_id")) {
      expo.modules.notifications.notifications.NotificationManager.onNotificationResponseFromExtras(intent.extras!!)
    }
    super.onNewIntent(intent)
  }
`,
);

/**
 * Android ends apps in the background, and brings them back as they were opened first: with a link or notification that
 * has done its part. So does their card among the recent apps.
 */
const withoutFormerTap = insert(
  withMainActivity,
  'former-tap',
  /super\.onCreate\(null\)/,
  `    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent = android.content.Intent()`,
);

/** Android 10 lets an app write into "Documents" only with this; other versions pass over it. */
const withDocuments = (config) =>
  withAndroidManifest(config, (file) => {
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
    application['android:requestLegacyExternalStorage'] = 'true';
    return file;
  });

/** What native packages ask of the generated projects and no plugin or setting of theirs does. */
module.exports = (config) =>
  withPlugins(config, [withPaymentReturn, withFirebasePods, withEarlyTaps, withoutFormerTap, withDocuments]);
