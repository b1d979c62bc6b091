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

/** Replaces a piece of code that the template of the native projects has. */
const replacing = (withFile, piece, replacement) => config =>
  withFile(config, file => {
    const { contents } = file.modResults;
    if (contents.includes(replacement)) return file;
    if (!contents.includes(piece)) throw new Error(`The native project lacks this line: ${piece}`);
    file.modResults.contents = contents.replace(piece, replacement);
    return file;
  });

/** Adds code right behind a piece that the template has. */
const adding = (withFile, piece, addition) => replacing(withFile, piece, piece + addition);

const rootComponent = [
  replacing(withMainActivity, 'String = "main"', 'String = "crustova"'),
  replacing(withAppDelegate, 'withModuleName: "main"', 'withModuleName: "crustova"'),
];

/**
 * Android may end the app at any moment and restore it later, and then it starts with the link that its activity holds:
 * the newest one, or none that has been followed already.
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

/** The app has light screens only; under a dark theme its text fields would write white on white. */
const lightTheme = config =>
  withAndroidStyles(config, file => {
    const theme = file.modResults.resources.style.find(({ $ }) => $.name === 'AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return file;
  });

/** Puts a value into the Android app where a service looks for it. */
const metaData = (name, value) => config =>
  withAndroidManifest(config, file => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults),
      name,
      value,
    );
    return file;
  });

/** The crash reporter has to run before the app's code does; on iOS its key lies in the Info.plist. */
const crashReports = [
  metaData('com.bugsnag.android.API_KEY', BUGSNAG_API_KEY),
  adding(withMainApplication, 'super.onCreate()', '\n    com.bugsnag.android.Bugsnag.start(this)'),
  // By name, since the header's path depends on how the libraries are linked.
  replacing(
    withAppDelegate,
    'let delegate = ReactNativeDelegate()',
    '(NSClassFromString("Bugsnag") as? NSObject.Type)?.perform(NSSelectorFromString("start"))\n    let delegate = ReactNativeDelegate()',
  ),
];

/** Firebase comes as dynamic libraries on iOS, and wants the others to be so too. */
const dynamicLibraries = config =>
  withPodfileProperties(config, file => {
    file.modResults['ios.useFrameworks'] = 'dynamic';
    return file;
  });

const huaweiMap = [
  metaData('com.huawei.hms.client.appid', `appid=${HUAWEI_APP_ID}`),
  metaData('com.crustova.HUAWEI_API_KEY', HUAWEI_API_KEY),
  // Its library lies in Huawei's own repository, which is asked last.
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

/** Later builds of the project are held against the keys that it was made with. */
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

/** What the native projects need beyond their template and the packages' own plugins. */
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
