const { createHash } = require('node:crypto');

/**
 * Arranges the scripts of a browser build so that the first screen comes soon. The bundler gives each lazily
 * loaded screen a script of its own, one more to what several of them share, and one to all that is left.
 */
const SHARED = /\/__common-\w+\.js$/;
const RUNTIME = /\/__expo-metro-runtime-\w+\.js$/;
const ENTRY = /\/index-\w+\.js$/;

/** A browser reads scripts side by side, so that three parts are ready sooner than one. */
const ENTRY_PARTS = 3;

/** Browsers keep a script for good: another content needs another name. */
const nameAfter = (filename, source) =>
  filename.replace(/\w+(?=\.js$)/, createHash('md5').update(source).digest('hex'));

/** Runs in the browser. Whoever sets the function that loads scripts gets one that loads the shared one first. */
const loadSharedFirst = (shared) => `
(function () {
  var load;
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    get: function () { return load; },
    set: function (loadScript) {
      load = function (path) {
        return loadScript('/${shared}').then(function () { return loadScript(path); });
      };
    }
  });
})();
`;

/** The page would load what later screens share before it starts. It comes with the first of them instead. */
function takeOffPage(shared, runtime, scripts) {
  shared.metadata.isAsync = true;
  const before = runtime.filename;
  runtime.source = loadSharedFirst(shared.filename) + runtime.source;
  runtime.filename = nameAfter(before, runtime.source);
  for (const { metadata } of scripts)
    metadata.requires = metadata.requires
      .filter((filename) => filename !== shared.filename)
      .map((filename) => (filename === before ? runtime.filename : filename));
}

/** Cuts between modules; the last part runs them. */
function splitEntry(entry) {
  const modules = entry.source.split(/\n(?=__d\()/);
  const parts = [''];
  for (const module of modules) {
    if (parts.at(-1).length > entry.source.length / ENTRY_PARTS) parts.push('');
    parts[parts.length - 1] += `${module}\n`;
  }
  entry.source = parts.pop();
  const libraries = parts.map((source) => ({
    ...entry,
    source,
    filename: nameAfter(entry.filename, source),
    metadata: { ...entry.metadata, requires: [...entry.metadata.requires] },
  }));
  entry.filename = nameAfter(entry.filename, entry.source);
  entry.metadata.requires.push(...libraries.map(({ filename }) => filename));
  return libraries;
}

function arrange(assets) {
  const scripts = assets.filter(({ type }) => type === 'js');
  const [shared, runtime, entry] = [SHARED, RUNTIME, ENTRY].map((name) =>
    scripts.find(({ filename }) => name.test(filename)),
  );
  // Source maps tell the places of the scripts as the bundler wrote them.
  const hasMaps = assets.some(({ type }) => type === 'map');
  if (!shared || !runtime || !entry || hasMaps) return assets;
  takeOffPage(shared, runtime, scripts);
  return [...splitEntry(entry), ...assets];
}

/** Wraps the bundler's last step. Only an export has separate scripts; live reload gets one text. */
module.exports = (serialize) =>
  Object.assign(async (...given) => {
    const output = await serialize(...given);
    return output.artifacts ? { ...output, artifacts: arrange(output.artifacts) } : output;
  }, serialize);
