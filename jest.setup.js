const { readFileSync } = require('node:fs');

// Build values of the test build. Every name is set: the sandbox's tests would bring in the rest from its own.
const names = readFileSync(`${__dirname}/.env.example`, 'utf8').match(/^EXPO_PUBLIC_\w+/gm);
Object.assign(process.env, Object.fromEntries(names.map((name) => [name, ''])), {
  EXPO_PUBLIC_API_BASE_URL: 'https://api.test',
  EXPO_PUBLIC_MFP_SERVER_URL: 'https://adapters.test',
  EXPO_PUBLIC_AUTH_ENC_ALGO: 'aes-256-cbc',
  EXPO_PUBLIC_AUTH_ENC_KEY: 'test cipher key',
  EXPO_PUBLIC_AUTH_HASH_ALGO: 'sha256',
  EXPO_PUBLIC_AUTH_HASH_KEY: 'test digest key',
  EXPO_PUBLIC_SIGNATURE_WORD: 'TESTWORD',
  EXPO_PUBLIC_LOG_ERROR_TOKEN: 'test log token',
});

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('expo-secure-store', () => {
  const kept = new Map();
  return {
    getItemAsync: async (name) => kept.get(name) ?? null,
    setItemAsync: async (name, text) => void kept.set(name, text),
    deleteItemAsync: async (name) => void kept.delete(name),
  };
});
// An operator's checkout may have it. Its own test brings another one.
jest.mock(
  'react-native-ibm-mobilefirst',
  () => {
    throw new Error('not installed');
  },
  { virtual: true },
);
// Dialogs of one test would wait for those of the test before to leave the screen.
jest.mock('./src/components/dialogs/useModalTurn', () => ({
  useModalTurn: (isWanted) => ({ isOpen: isWanted, isShown: isWanted }),
}));
for (const name of ['app', 'analytics', 'messaging', 'remote-config', 'perf'])
  jest.doMock(`@react-native-firebase/${name}`, () => ({ getApps: () => [] }));
