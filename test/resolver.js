const fs = require('node:fs');

const platformLayers = /\/src\/(platform|app\/components\/CustomWebView)\//;

/** Tests have no phone: of each platform layer, and of the sign-in library, they get the browser's side. */
module.exports = (request, options) => {
  const file = options.defaultResolver(request, options);
  if (file.includes('/@aws-amplify/')) return file.replace('.native.js', '.js');
  const web = file.replace(/\.(tsx?)$/, '.web.$1');
  return platformLayers.test(file) && fs.existsSync(web) ? web : file;
};
