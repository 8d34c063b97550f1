/*
 * Checks the shared i18n instance in three ways: through a rendered component, by direct lookups,
 * and through fresh copies of the module that stand for a new start of the app. The link between
 * two starts is AsyncStorage: `changeLanguage` writes the choice there and the detector of the
 * next copy reads it. The stored choice is removed before each test, but the shared instance keeps
 * its language from one test to the next. The lookups therefore pass `lng` themselves, and the
 * last table sets the language before it asks.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render, screen } from '@testing-library/react-native';
import { useTranslation } from 'react-i18next';
import { Text } from 'react-native';
import i18n, { changeLanguage, inLanguage } from './i18n';

/**
 * Has to be the entry that the detector reads and writes, or clearing and seeding it here would
 * have no effect on a restart.
 */
const KEY = 'settings.preferredLanguage';

const Farewell = () => <Text>{useTranslation().t('button.close_text')}</Text>;

/** The service as the next start of the app finds it. */
async function restart() {
  // Only a starting value for the type checker: `isolateModules` runs its callback at once, so the
  // fresh instance has replaced it before the wait below.
  let next = i18n;
  jest.isolateModules(() => {
    next = require('./i18n').default;
  });
  // The detector awaits the opening of the app and the storage, so the language is not yet set
  // when `require` returns. Waiting for a tick lets the pending promise callbacks run first.
  await new Promise(process.nextTick);
  return next;
}

beforeEach(() => AsyncStorage.removeItem(KEY));

it('redraws the texts when the language changes and begins with it at the next start', async () => {
  render(<Farewell />);
  expect(screen.getByText('Close')).toBeOnTheScreen();

  await act(() => changeLanguage('mandarin'));

  expect(screen.getByText('关闭')).toBeOnTheScreen();
  expect((await restart()).language).toBe('mandarin');
});

it('begins in English when the choice cannot be read, and keeps the choice', async () => {
  await AsyncStorage.setItem(KEY, 'mandarin');
  // Only the next read fails. The first restart meets the failure and falls back to "en"; the
  // second reads the real entry, and would find "en" there if the fallback had been stored.
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('locked'));

  expect((await restart()).language).toBe('en');
  expect((await restart()).language).toBe('mandarin');
});

// An empty Chinese text counts as found and must come back as '', while a key that Chinese lacks
// falls through to `fallbackLng` and gives the English "Guest".
it.each([
  ['a group stands beside a dotted key', 'en', 'booking.no_package_data', 'No available room package'],
  ['the text is empty in Chinese', 'mandarin', 'kvl', ''],
  ['only English has the text', 'mandarin', 'guest_detail_1', 'Guest'],
] as const)('finds a text when %s', (_, lng, key, text) => {
  expect(i18n.t(key, { lng })).toBe(text);
});

// Holds because `escapeValue` is false. With escaping on, `<A> & B` would come out as HTML
// entities, which a native `Text` shows literally.
it('inserts values as they are', () => {
  expect(i18n.t('booking.detail_rate_text', { lng: 'en', roomName: 'Deluxe <A> & B' })).toBe(
    'Deluxe <A> & B rates',
  );
});

// `inLanguage` uses `??`, so undefined gives the English value but an empty Chinese string stays
// empty. "malay" is no key of `LANGUAGES`, so `shownLanguage` answers "en" and the Chinese value
// is ignored.
it.each([
  ['mandarin', 'Full', '客满', '客满'],
  ['mandarin', 'Full', undefined, 'Full'],
  ['mandarin', 'th', '', ''],
  ['malay', 'Full', '客满', 'Full'],
])('takes what has two variants in %s from %s and %s', async (language, english, chinese, shown) => {
  await act(() => i18n.changeLanguage(language));
  expect(inLanguage(english, chinese)).toBe(shown);
});
