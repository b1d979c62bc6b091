const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { checkNativeProject, publishBuildKeys } = require('./config/buildKeys');
const { leftOutSdks } = require('./config/outsideSdks');

const keys = publishBuildKeys();

// By this command Xcode and Gradle have the app's code bundled.
const [command, ...options] = process.argv.slice(2);
if (command === 'export:embed') checkNativeProject(options[options.indexOf('--platform') + 1], keys);

const config = getDefaultConfig(__dirname);

/** What takes the place of the app's entry. */
const otherEntry =
  (process.env.GALLERY && path.join(__dirname, 'gallery/index.tsx')) ||
  (process.env.SHELL_ONLY && path.join(__dirname, 'gallery/shell.tsx'));

// Compiled code holds the build keys, so each set of them needs a cache of its own.
config.cacheVersion = JSON.stringify(keys) + (otherEntry ?? '');

// In browsers a module runs when it is first used, so that the first screen doesn't wait for those of later ones.
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: { experimentalImportSupport: platform === 'web', inlineRequires: platform === 'web' },
});

config.resolver.assetExts.push('wasm');

config.resolver.resolveRequest = (context, name, platform) => {
  if (leftOutSdks.includes(name)) return { type: 'empty' };
  if (
    platform === 'web' &&
    name.endsWith('/InteractionManager') &&
    context.originModulePath.includes('@react-navigation/stack')
  ) {
    return { type: 'sourceFile', filePath: path.join(__dirname, 'config/interactionManager.js') };
  }
  const isAppEntry = name === './src/app/entry';
  return context.resolveRequest(context, otherEntry && isAppEntry ? otherEntry : name, platform);
};

module.exports = config;
