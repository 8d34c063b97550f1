/*
 * Checks the same kinds of address for `openLink`, whose boolean also tells the caller whether the
 * address was opened.
 */
import { Linking } from 'react-native';
import { openLink } from './openLink';

const openURL = jest.spyOn(Linking, 'openURL');
beforeEach(() => openURL.mockReset().mockResolvedValue(true));

it.each(['https://resort.test', 'http://resort.test', 'tel:+60312345678', 'mailto:a@b.test'])(
  'opens %s',
  async (address) => {
    expect(await openLink(address)).toBe(true);
    expect(openURL).toHaveBeenCalledWith(address);
  },
);

it.each(['javascript:alert(1)', 'intent://x', 'file:///x', 'sms:123', 'resort.test', '', undefined])(
  'refuses %s',
  async (address) => {
    expect(await openLink(address)).toBe(false);
    // False alone would also fit a failed opening; this shows that the system was never asked.
    expect(openURL).not.toHaveBeenCalled();
  },
);

it('tells when nothing on the device opens the address', async () => {
  openURL.mockRejectedValue(new Error('No app'));
  expect(await openLink('tel:1')).toBe(false);
});
