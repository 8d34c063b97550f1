/**
 * Runs the tests with Expo's preset, extending its transform for script files by one plugin and
 * keeping its other options.
 */
const { transform } = require('jest-expo/jest-preset');

const SCRIPTS = '\\.[jt]sx?$';
/**
 * SCRIPTS must equal the preset's own key to the letter: any other string finds undefined, and
 * taking it apart throws.
 */
const [transformer, options] = transform[SCRIPTS];

module.exports = {
  preset: 'jest-expo',
  transform: {
    [SCRIPTS]: [transformer, { ...options, plugins: [require.resolve('./scripts/jestLazyImports.js')] }],
  },
  setupFiles: ['./jest.setup.js'],
  // A busy machine takes its time to draw a first screen.
  testTimeout: 30_000,
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|(jest-)?react-native|@react-native|expo|@expo|@react-navigation|@noble|qr/|htmlparser2|dom|entities|react-redux|@reduxjs|immer|redux|reselect))',
  ],
};
