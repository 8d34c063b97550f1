import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, normalize } from 'node:path';

/** Folders may import from their own row and from those below. */
const ROWS = [
  ['app'],
  ['navigation'],
  ['screens'],
  ['booking', 'personalDetails'],
  ['components', 'services', 'api'],
  ['store', 'platform', 'utils', 'config', 'i18n', 'theme', 'constants', 'mocks', 'assets'],
];
const rowOf = (file: string) => ROWS.findIndex((row) => row.includes(file.split('/')[1]));

/** They import no screen, so that everyone may ask for a route. */
const ROUTES = /^src\/navigation\/(goTo|routes|bookingStack|resetTabs|useParams|useClosePage|params)$/;
/** The component index names the components of features too, and loads them when they are asked for. */
const INDEX = 'src/components/index.ts';
/** What another feature may use: what home asks after a sign-in, and the profile's account card. */
const OPEN_TO_FEATURES = /^src\/screens\/(auth\/prompts\/ModalList|membership\/accountCard\/AccountCard)$/;

const featureOf = (file: string) => /^src\/screens\/(\w+)\//.exec(file)?.[1];

function isAllowed(from: string, to: string) {
  if (!to.startsWith('src/')) return false;
  if (from === INDEX || ROUTES.test(to)) return true;
  const isOtherFeature = featureOf(from) && featureOf(to) && featureOf(from) !== featureOf(to);
  return isOtherFeature ? OPEN_TO_FEATURES.test(to) : rowOf(to) >= rowOf(from);
}

/** Types are free: they are gone when the app runs. */
const IMPORT = /^(?:import|export) (?!type )[^;]*?'(\.[^']+)'|(?:import|require)\('(\.[^']+)'\)/gm;

/** Those that run at once, and types too: what only two files share is easier to find in a third. */
const AT_ONCE = /^(?:import|export) [^;]*?'(\.[^']+)'/gm;

const sourcesOf = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map((file) => join(folder, file))
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file));

const importsOf = (file: string, pattern: RegExp) =>
  [...readFileSync(file, 'utf8').matchAll(pattern)].map(([, named, called]) =>
    normalize(join(dirname(file), named ?? called)),
  );

it('imports in one direction', () => {
  const wrong = sourcesOf('src').flatMap((file) =>
    importsOf(file, IMPORT)
      .filter((target) => !isAllowed(file, target))
      .map((target) => `${file} imports ${target}`),
  );
  expect(wrong).toEqual([]);
});

type Importer = { name: string; imports: string[] };

/** What imports nothing of the rest, or is imported by nothing of it, is in no circle. */
function findCircles(importers: Importer[]) {
  let left = importers;
  for (let before = 0; before !== left.length; ) {
    before = left.length;
    const names = new Set(left.map(({ name }) => name));
    const imported = new Set(left.flatMap(({ imports }) => imports));
    left = left.filter(({ name, imports }) => imported.has(name) && imports.some((file) => names.has(file)));
  }
  return left.map(({ name, imports }) => `${name} imports ${imports.join(', ')}`);
}

it('imports in no circle', () => {
  const files = [...sourcesOf('src'), ...sourcesOf('sandbox')].map((file) => {
    const name = file.replace(/(\.web)?\.tsx?$/, '');
    // A browser's twin may take its types from the phones'.
    return { name, imports: importsOf(file, AT_ONCE).filter((other) => other !== name) };
  });
  expect(findCircles(files)).toEqual([]);
});

it('lets no features need each other', () => {
  const features = readdirSync('src/screens').map((name) => {
    const used = sourcesOf(`src/screens/${name}`).flatMap((file) => importsOf(file, AT_ONCE).map(featureOf));
    return { name, imports: [...new Set(used)].filter((other) => other !== undefined && other !== name) };
  });
  expect(findCircles(features as Importer[])).toEqual([]);
});
