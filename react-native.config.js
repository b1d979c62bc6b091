const { leftOutSdks } = require('./config/outsideSdks');

/** Links no native code of services that this build has no account for. */
module.exports = {
  dependencies: Object.fromEntries(
    leftOutSdks.map(name => [name, { platforms: { android: null, ios: null } }]),
  ),
};
