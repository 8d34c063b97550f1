const { withAndroidFile, withIosFile } = require('./nativeFiles');

/** Puts the sound of push messages where each system looks for it. */
module.exports = (config, { sound }) => withIosFile(withAndroidFile(config, sound, 'res/raw'), sound);
