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
/** What another feature may use: its procedures, what home asks after a sign-in, and the profile's account card. */
const OPEN_TO_FEATURES =
  /^src\/screens\/(\w+\/api|auth\/prompts\/ModalList|membership\/accountCard\/AccountCard)$/;

const featureOf = (file: string) => /^src\/screens\/(\w+)\//.exec(file)?.[1];

function isAllowed(from: string, to: string) {
  if (!to.startsWith('src/')) return false;
  if (from === INDEX || ROUTES.test(to)) return true;
  const isOtherFeature = featureOf(from) && featureOf(to) && featureOf(from) !== featureOf(to);
  return isOtherFeature ? OPEN_TO_FEATURES.test(to) : rowOf(to) >= rowOf(from);
}

/** Types are free: they are gone when the app runs. */
const IMPORT = /^(?:import|export) (?!type )[^;]*?'(\.[^']+)'|(?:import|require)\('(\.[^']+)'\)/gm;

const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((file) => join('src', file))
  .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file));

it('imports in one direction', () => {
  const wrong = sources.flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(IMPORT)]
      .map(([, named, called]) => normalize(join(dirname(file), named ?? called)))
      .filter((target) => !isAllowed(file, target))
      .map((target) => `${file} imports ${target}`),
  );
  expect(wrong).toEqual([]);
});
