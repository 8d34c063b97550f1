import dayjs from 'dayjs';
import { AppAnalytics } from './analytics';
import { CredentialCache } from './credentialCache';

async function record() {
  const syncedBy = Date.parse((await CredentialCache.getAfterPaymentDelay()) ?? '');
  const isLate = Date.now() > syncedBy;
  if (!isLate || (await CredentialCache.getNoRecordFlag())) return;
  await CredentialCache.setNoRecordFlag('1');
  await CredentialCache.setRecordDate(String(dayjs().startOf('day').valueOf()));
  await AppAnalytics.currentInstance.trackEvent('record not synced to VhpMS');
}

/**
 * Tells support that a booked stay has not reached the hotels' system some minutes after its payment:
 * once, until the next sign-in on a later day clears the flag.
 */
export function reportMissingStay() {
  record().catch(() => undefined);
}
