const {
  CodeGenerator,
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
 * Android ends apps in the background, and brings the activity back as it was opened first: with a link or notification
 * that has done its part. One tapped now comes right afterwards, when no package listens yet. It opens the app anew.
 */
const withLateTaps = insert(
  withMainActivity,
  'late-taps',
  /override fun onCreate\(savedInstanceState: Bundle\?\)/,
  `  private var isBroughtBack = false

  override fun onNewIntent(intent: android.content.Intent) {
    val leadsOn = intent.data != null || intent.hasExtra("google.message_id")
    if (!isBroughtBack || !leadsOn) return super.onNewIntent(intent)
    finish()
    startActivity(intent.setClass(this, MainActivity::class.java))
  }

  override fun onResume() {
    super.onResume()
    isBroughtBack = false
  }
`,
);
const withoutFormerTap = insert(
  withMainActivity,
  'former-tap',
  /super\.onCreate\(null\)/,
  `    isBroughtBack = savedInstanceState != null
    if (isBroughtBack) intent = android.content.Intent()`,
);

/** What native packages ask of the generated projects and no plugin or setting of theirs does. */
module.exports = (config) =>
  withPlugins(config, [withPaymentReturn, withFirebasePods, withLateTaps, withoutFormerTap]);
