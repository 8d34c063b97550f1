const { existsSync } = require('node:fs');
const { withAndroidFile, withIosFile } = require('./nativeFiles');

/** Puts the operator's files, as far as there are any, where the back-end platform's client looks for its server. */
module.exports = (config, { android, ios }) => {
  const forAndroid = existsSync(android) ? withAndroidFile(config, android, 'assets') : config;
  return existsSync(ios) ? withIosFile(forAndroid, ios) : forAndroid;
};
