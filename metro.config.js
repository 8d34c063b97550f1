const { createHash } = require('node:crypto');
const { request } = require('node:http');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Build values end up in the bundles, so they are part of what makes a cached module a fresh one.
const buildValues = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = createHash('sha256').update(JSON.stringify(buildValues.sort())).digest('hex');

// A module is run when it is first used: the first screen doesn't wait for the code of the others.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...given) => {
  const options = await getTransformOptions?.(...given);
  return { ...options, transform: { ...options?.transform, inlineRequires: true } };
};

// With live reload the page comes from the bundler, and its calls go on to the sandbox.
const SANDBOX_PATHS = /^\/(token|adapters|api|site|pictures|content|gateway|sandbox)\b/;
const port = process.env.SANDBOX_PORT || 8080;

function passToSandbox(incoming, response) {
  const { url: path, method, headers } = incoming;
  const onward = request({ port, path, method, headers }, (answer) => {
    response.writeHead(answer.statusCode, answer.headers);
    answer.pipe(response);
  });
  onward.on('error', () => response.writeHead(502).end('The sandbox is not running: "npm run sandbox".'));
  incoming.pipe(onward);
}
config.server.enhanceMiddleware = (bundler) => (incoming, response, next) => {
  if (SANDBOX_PATHS.test(incoming.url)) passToSandbox(incoming, response);
  else bundler(incoming, response, next);
};

module.exports = config;
