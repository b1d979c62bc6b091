/** Replaces `import()` with `require`, because Node's tests can't load code later. */
const requireForImport = () => ({
  pre() {
    this.file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});

module.exports = api => {
  const isBrowser = api.caller(caller => caller?.platform === 'web');
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    plugins: [
      ...(isTest ? [requireForImport] : []),
      // Only the used parts of the browser's React Native are included.
      ...(isBrowser && !isTest ? ['react-native-web'] : []),
    ],
  };
};
