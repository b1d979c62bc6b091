const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');
const { buildKeys } = require('./buildKeys');

/** Puts the crash reporter's key where its Android side looks for it; on iOS it lies in the Info.plist. */
module.exports = config =>
  withAndroidManifest(config, result => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(result.modResults);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      application,
      'com.bugsnag.android.API_KEY',
      buildKeys().BUGSNAG_API_KEY,
    );
    return result;
  });
