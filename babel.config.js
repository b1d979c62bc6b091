/** Node's tests can't load code later by `import()`, so there it becomes a `require`. */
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
      // Of the browser's React Native only what is used comes along.
      ...(isBrowser && !isTest ? ['react-native-web'] : []),
    ],
  };
};
