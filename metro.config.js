const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { publishBuildKeys } = require('./config/buildKeys');
const { leftOutSdks } = require('./config/outsideSdks');

const keys = publishBuildKeys();
const config = getDefaultConfig(__dirname);

// Compiled code holds the build keys, so each set of them needs a cache of its own.
config.cacheVersion = JSON.stringify(keys);

const gallery = path.join(__dirname, 'gallery/index.tsx');

config.resolver.resolveRequest = (context, name, platform) => {
  if (leftOutSdks.includes(name)) return { type: 'empty' };
  // The gestures' module takes this large one along if it is there. In browsers they do without, so that
  // it comes only with the screens that animate with it.
  if (
    platform === 'web' &&
    name === 'react-native-reanimated' &&
    context.originModulePath.includes('react-native-gesture-handler') &&
    context.originModulePath.includes('reanimatedWrapper')
  ) {
    return { type: 'empty' };
  }
  const isAppEntry = name === './src/app/entry';
  return context.resolveRequest(context, process.env.GALLERY && isAppEntry ? gallery : name, platform);
};

module.exports = config;
