const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { publishBuildKeys } = require('./config/buildKeys');

const keys = publishBuildKeys();
const config = getDefaultConfig(__dirname);

// Compiled code holds the build keys, so each set of them needs a cache of its own.
config.cacheVersion = JSON.stringify(keys);

if (process.env.GALLERY) {
  const entry = path.join(__dirname, 'gallery/index.tsx');
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === './src/app/entry' ? entry : name, platform);
}

module.exports = config;
