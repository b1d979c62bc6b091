const fs = require('node:fs');
const path = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withAppDelegate,
  withDangerousMod,
  withMainActivity,
  withMainApplication,
  withPlugins,
  withPodfileProperties,
  withProjectBuildGradle,
  withSettingsGradle,
} = require('expo/config-plugins');
const { buildKeys, KEPT_KEYS } = require('./buildKeys');

const keys = buildKeys();
const { BUGSNAG_API_KEY, HUAWEI_API_KEY, HUAWEI_APP_ID, SENDER_ID } = keys;

/** Replaces a piece of code in the template of the native projects. */
const replacing = (withFile, piece, replacement) => config =>
  withFile(config, file => {
    const { contents } = file.modResults;
    if (contents.includes(replacement)) return file;
    if (!contents.includes(piece)) throw new Error(`The native project lacks this line: ${piece}`);
    file.modResults.contents = contents.replace(piece, replacement);
    return file;
  });

/** Adds code after a piece of the template. */
const adding = (withFile, piece, addition) => replacing(withFile, piece, piece + addition);

const rootComponent = [
  replacing(withMainActivity, 'String = "main"', 'String = "crustova"'),
  replacing(withAppDelegate, 'withModuleName: "main"', 'withModuleName: "crustova"'),
];

/**
 * Android may end the app at any moment, and restore it later with the link that its activity holds. This keeps the
 * newest link there, and removes it once it has been followed.
 */
const lastLink = [
  adding(withMainActivity, 'import android.os.Bundle', '\nimport android.content.Intent'),
  adding(
    withMainActivity,
    'override fun onCreate(savedInstanceState: Bundle?) {',
    `
    val isReopened = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isReopened) intent.data = null`,
  ),
  adding(
    withMainActivity,
    'class MainActivity : ReactActivity() {',
    `
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  ),
];

/** The app only has light screens. With a dark theme, its text fields would show white text on white. */
const lightTheme = config =>
  withAndroidStyles(config, file => {
    const theme = file.modResults.resources.style.find(({ $ }) => $.name === 'AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return file;
  });

/** Adds a value to the Android manifest, where a service looks for it. */
const metaData = (name, value) => config =>
  withAndroidManifest(config, file => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults),
      name,
      value,
    );
    return file;
  });

/** Starts the crash reporter before the app's own code. On iOS, its key is in the Info.plist. */
const crashReports = [
  metaData('com.bugsnag.android.API_KEY', BUGSNAG_API_KEY),
  adding(withMainApplication, 'super.onCreate()', '\n    com.bugsnag.android.Bugsnag.start(this)'),
  // The class is found by its name, because its header's path depends on how the libraries are linked.
  replacing(
    withAppDelegate,
    'let delegate = ReactNativeDelegate()',
    '(NSClassFromString("Bugsnag") as? NSObject.Type)?.perform(NSSelectorFromString("start"))\n    let delegate = ReactNativeDelegate()',
  ),
];

/** Firebase's iOS libraries are dynamic, so all others have to be dynamic as well. */
const dynamicLibraries = config =>
  withPodfileProperties(config, file => {
    file.modResults['ios.useFrameworks'] = 'dynamic';
    return file;
  });

const huaweiMap = [
  metaData('com.huawei.hms.client.appid', `appid=${HUAWEI_APP_ID}`),
  metaData('com.crustova.HUAWEI_API_KEY', HUAWEI_API_KEY),
  // The map's library is in Huawei's own repository, which is searched last.
  adding(
    withProjectBuildGradle,
    "maven { url 'https://www.jitpack.io' }",
    "\n    maven { url 'https://developer.huawei.com/repo/' }",
  ),
];

const linkModules = 'expoAutolinking.useExpoModules()';
const withoutHuaweiMap = replacing(
  withSettingsGradle,
  linkModules,
  `expoAutolinking.exclude = ['huawei-map']\n${linkModules}`,
);

/** Stores the keys in the native project, so that later builds can check whether they still match. */
const keptKeys = ['android', 'ios'].map(
  platform => config =>
    withDangerousMod(config, [
      platform,
      file => {
        fs.writeFileSync(path.join(file.modRequest.platformProjectRoot, KEPT_KEYS), JSON.stringify(keys));
        return file;
      },
    ]),
);

/** Adds what the native projects need, apart from their template and the packages' own plugins. */
module.exports = config =>
  withPlugins(config, [
    ...rootComponent,
    ...lastLink,
    ...keptKeys,
    lightTheme,
    ...(BUGSNAG_API_KEY ? crashReports : []),
    ...(SENDER_ID ? [dynamicLibraries] : []),
    ...(HUAWEI_API_KEY ? huaweiMap : [withoutHuaweiMap]),
  ]);
