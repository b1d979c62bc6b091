const fs = require('node:fs');

/** Tests have no phone: of each platform layer, and of the sign-in library, they get the browser's side. */
module.exports = (request, options) => {
  const file = options.defaultResolver(request, options);
  if (file.includes('/@aws-amplify/')) return file.replace('.native.js', '.js');
  const web = file.replace(/\.(tsx?)$/, '.web.$1');
  return file.includes('/src/platform/') && fs.existsSync(web) ? web : file;
};
