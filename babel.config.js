/** Node's tests can't load code later by `import()`, so there it becomes a `require`. */
const requireForImport = () => ({
  pre() {
    this.file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});

module.exports = api => {
  api.cache(true);
  return { presets: ['babel-preset-expo'], env: { test: { plugins: [requireForImport] } } };
};
