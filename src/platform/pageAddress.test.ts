/*
 * Checks two address helpers: `pageAddress` of browser builds, which moves pages of the operator's
 * hosts under `/site`, and `toWebAddress`, which gives undefined for what isn't a web address.
 */
import { toWebAddress } from '../components/WebFrame.types';
import { pageAddress } from './pageAddress.web';

// Jest lifts this above the imports, which matters because `pageAddress.web` builds its set of
// hosts while it loads.
jest.mock('../config/buildConfig', () => ({
  BuildConfig: {
    SITE_URL: 'https://www.resort.test',
    TAVI_URL: 'https://chat.test/en/a.html',
    ONELINK_URL: '',
  },
}));

// Hosts are compared whole, so one that merely begins like the operator's is left alone.
it.each([
  ['https://www.resort.test/en/terms.html?a=1#b', '/site/en/terms.html?a=1#b'],
  ['https://www.resort.test', '/site/'],
  ['https://chat.test/en/a.html', '/site/en/a.html'],
  ['https://www.resort.test.evil.test/en', 'https://www.resort.test.evil.test/en'],
  ['tel:+60312345678', 'tel:+60312345678'],
])('loads %s from %s in browser builds', (url, expected) => {
  expect(pageAddress(url)).toBe(expected);
});

it.each([
  ['http://resort.test/x', 'http://resort.test/x'],
  ['www.resort.test/x', 'https://www.resort.test/x'],
  [' HTTPS://resort.test ', 'HTTPS://resort.test'],
  ['javascript:alert(1)', undefined],
  ['data:text/html,x', undefined],
  ['file:///etc/passwd', undefined],
  ['/etc/passwd', undefined],
  ['', undefined],
])('frames the address %s as %s', (url, expected) => {
  expect(toWebAddress(url)).toBe(expected);
});
