/*
 * Moves the stored payment deadline from absent to future to past and counts the analytics events
 * after each step; the steps build on the same stored state, so their order matters.
 */
import { AppAnalytics } from './analytics';
import { CredentialCache } from './credentialCache';
import { reportMissingStay } from './missingStay';

/**
 * `reportMissingStay` returns no promise, so the test can only give its storage calls time to
 * finish.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 10));

it('reports a missing stay once, and only when its payment is some minutes old', async () => {
  const track = jest.spyOn(AppAnalytics.currentInstance, 'trackEvent').mockResolvedValue();
  const report = async () => {
    reportMissingStay();
    await settled();
    return track.mock.calls.length;
  };
  const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toString();

  expect(await report()).toBe(0);
  await CredentialCache.setAfterPaymentDelay(inMinutes(10));
  expect(await report()).toBe(0);
  await CredentialCache.setAfterPaymentDelay(inMinutes(-1));
  expect(await report()).toBe(1);
  expect(await report()).toBe(1);
  // The count is cumulative: 2 means one more report once the flag is gone.
  await CredentialCache.clearNoRecordFlag();
  expect(await report()).toBe(2);
});
