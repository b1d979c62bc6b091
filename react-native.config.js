const { leftOutSdks } = require('./config/outsideSdks');

/** Leaves out the native code of services for which this build has no key. */
module.exports = {
  dependencies: Object.fromEntries(
    leftOutSdks.map(name => [name, { platforms: { android: null, ios: null } }]),
  ),
};
