/*
 * Checks which addresses reach the system through `openExternalApp`, and that a failure there
 * stays inside it.
 */
import { Linking } from 'react-native';
import { openExternalApp } from './openExternalApp';

const openURL = jest.spyOn(Linking, 'openURL');
// Also drops the rejection and the calls of earlier cases, which `not.toHaveBeenCalled` relies on.
beforeEach(() => openURL.mockReset().mockResolvedValue(true));

it.each(['https://resort.test', 'http://resort.test', 'tel:+60312345678', 'mailto:a@b.test'])(
  'opens %s',
  async (address) => {
    await openExternalApp('Terms', address);
    expect(openURL).toHaveBeenCalledWith(address);
  },
);

it.each(['javascript:alert(1)', 'intent://x', 'file:///x', 'sms:123', 'resort.test', '', undefined])(
  'refuses %s',
  async (address) => {
    await openExternalApp('Terms', address);
    expect(openURL).not.toHaveBeenCalled();
  },
);

it('ignores that nothing on the device opens the address', async () => {
  openURL.mockRejectedValue(new Error('No app'));
  // Resolves just as a refused address does, so callers can't tell the two apart.
  await expect(openExternalApp('Call', 'tel:1')).resolves.toBeUndefined();
});
