// Everything that must hold before a change lands, or some of it: `npm test -- journeys scanner`, `npm test -- unit cart`.
import { mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { cp } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { bundle, findFreePort, provideBrowser, root, run, runQuietly, setUp } from './setup.mjs';

// Awaited nowhere, so whatever it prepares has to be in place when the call returns; the steps
// below follow directly.
setUp();

/**
 * Lets Expo write the native projects into a temporary folder, so that the repository itself gets
 * no generated folders. The copy holds just the parts listed here, so a file that the app config
 * or a plugin starts to read has to join the list, or this step fails while the real project still
 * works.
 */
async function generateNativeProjects() {
  const copy = mkdtempSync(join(tmpdir(), 'native-projects-'));
  const parts = [
    'app.config.ts',
    'package.json',
    'tsconfig.json',
    'assets',
    'plugins',
    'src/assets',
    'src/config/release.json',
  ];
  await Promise.all(parts.map((part) => cp(join(root, part), join(copy, part), { recursive: true })));
  // Linked, not copied. The clean-up below removes the link and leaves the packages that it points
  // to.
  symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'));
  try {
    await runQuietly(`cd "${copy}" && npx expo prebuild --no-install`, {
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_GIT_STATUS: '1',
    });
  } finally {
    rmSync(copy, { recursive: true, force: true });
  }
}

const runUnitTests = (options = '') => run(`npx jest ${options}`);
/**
 * A port given in TEST_PORT wins, otherwise a free one is looked up. Nothing is built here: the
 * journeys need a finished browser build.
 */
const runJourneys = async (options = '') =>
  run(`npx playwright test ${options}`, {
    CHROMIUM_PATH: provideBrowser(),
    TEST_PORT: process.env.TEST_PORT || (await findFreePort()),
  });

/** Those whose file has one of the words in its path; what begins with a dash goes to the test runner. */
const SOME_TESTS = {
  unit: runUnitTests,
  // The build comes first, because this path never reaches the group that bundles the app in a
  // full run.
  journeys: async (options) => {
    console.log('Building the app …');
    await bundle('web');
    // One at a time, as some turn the sandbox's switches.
    await runJourneys(`--no-deps --workers=1 ${options}`);
  },
};

/**
 * "npm test -- unit cart" gives the kind "unit" and the words ["cart"]. Without a kind, this block
 * is passed over and the groups below run.
 */
const [kind, ...words] = process.argv.slice(2);
if (kind) {
  // The quotes keep a word with a space in it one argument of the command.
  const options = words.map((word) => JSON.stringify(word)).join(' ');
  try {
    // Asks for own keys, so that an inherited name such as "toString" is refused too.
    if (!Object.hasOwn(SOME_TESTS, kind))
      throw new Error('Say which: "npm test -- unit cart" or "npm test -- journeys scanner".');
    await SOME_TESTS[kind](options);
    process.exit(0);
  } catch (error) {
    console.error(error.message);
    process.exit(1);
  }
}

/** The steps of a group run side by side. */
const groups = [
  {
    Types: () => runQuietly('npx tsc --noEmit -p .'),
    'Lint and format': () => runQuietly('npx biome check --diagnostic-level=error'),
    'Bundles for browser, iOS and Android': () => bundle('all'),
    'Native projects': generateNativeProjects,
  },
  { 'Unit tests': () => runUnitTests() },
  { Journeys: () => runJourneys() },
];

const results = [];

/**
 * Keeps a failure instead of throwing it on. Otherwise Promise.all would give up on the first
 * failed step, and neither its neighbours nor the later groups would be reported.
 */
async function runStep([name, check]) {
  const begun = Date.now();
  let error;
  try {
    await check();
  } catch (thrown) {
    error = thrown;
  }
  results.push({ name, hasFailed: !!error });
  if (error) console.error(`\n${error.message}`);
  console.log(`── ${name}: ${error ? 'failed' : 'passed'} in ${Math.round((Date.now() - begun) / 1000)} s`);
}

// Groups run one after another, since the journeys use the bundle that the first group makes. A
// failed group doesn't hold back the next.
for (const group of groups) {
  console.log(`\n── ${Object.keys(group).join(', ')} …`);
  await Promise.all(Object.entries(group).map(runStep));
}

const failed = results.filter(({ hasFailed }) => hasFailed).map(({ name }) => name);
if (failed.length) console.error(`\nFailed: ${failed.join(', ')}`);
console.log(`\n${results.length - failed.length} passed, ${failed.length} failed`);
process.exit(failed.length ? 1 : 0);
