/*
 * Covers two steps for web addresses: `pageAddress` moves pages to the local server in local
 * builds, and `toWebAddress` decides what may be framed.
 */
import { toWebAddress } from '../../components/dialogs/WebFrame.types';
import { pageAddress } from './pageAddress';

jest.mock('../../config/buildConfig', () => ({
  BuildConfig: {
    ENV_CODE: 'local',
    API_BASE_URL: 'http://192.168.1.5:8080',
    SITE_URL: 'https://www.resort.test',
    TAVI_URL: 'https://chat.test/en/a.html',
    ONELINK_URL: '',
  },
}));

// Scheme and host give way to the base address plus `/site`, while path, query and fragment stay;
// a bare host gets `/`. The fifth address begins with the text of `SITE_URL` but names another
// host, so it is left alone, as is the telephone number.
it.each([
  ['https://www.resort.test/en/terms.html?a=1#b', 'http://192.168.1.5:8080/site/en/terms.html?a=1#b'],
  ['https://www.resort.test', 'http://192.168.1.5:8080/site/'],
  ['https://chat.test/en/a.html', 'http://192.168.1.5:8080/site/en/a.html'],
  ['https://www.youtube.com/embed/abc?a=1', 'http://192.168.1.5:8080/site/embed/abc?a=1'],
  ['https://www.resort.test.evil.test/en', 'https://www.resort.test.evil.test/en'],
  ['tel:+60312345678', 'tel:+60312345678'],
])('loads %s from %s in local builds', (url, expected) => {
  expect(pageAddress(url)).toBe(expected);
});

// Blanks around an address are cut and a missing scheme becomes https, but the case of a given one
// is kept. A path without a host gives undefined, like the other schemes.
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
