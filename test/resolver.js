const fs = require('node:fs');

/** Tests have no phone: of each platform layer they get the browser's side. */
module.exports = (request, options) => {
  const file = options.defaultResolver(request, options);
  const web = file.replace(/\.(tsx?)$/, '.web.$1');
  return file.includes('/src/platform/') && fs.existsSync(web) ? web : file;
};
