const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module is run when it is first used: the first screen doesn't wait for the code of the others.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...given) => {
  const options = await getTransformOptions?.(...given);
  return { ...options, transform: { ...options?.transform, inlineRequires: true } };
};

module.exports = config;
