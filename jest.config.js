module.exports = {
  preset: 'jest-expo',
  setupFiles: ['./jest.setup.js'],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|(jest-)?react-native|@react-native|expo|@expo|@react-navigation|@noble|qr/|htmlparser2|dom|entities|react-redux|@reduxjs|immer|redux|reselect|countries-list))',
  ],
};
