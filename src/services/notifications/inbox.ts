import type { Dispatch } from '@reduxjs/toolkit';
import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { StorageKeys } from '../../config/storageKeys';
import { getItem, setItem } from '../../platform/storage/plainStorage';
import { UserActions } from '../../store/userSlice';
import { CredentialCache } from '../credentialCache';

const inboxAdapter = new MfpAdapterRequest('notificationInboxAdapter');

/** The inbox belongs to the card, when the member has one, else to the account. */
export const NOTIFICATION_INBOX = <Message>(id: string, key: 'cardId' | 'oneId') =>
  inboxAdapter.sendRequest<Message[]>('retrieveInboxMessages', { [key]: id });

/** Status "0" unviewed, "1" viewed, "2" read, "3" deleted; the ids of several messages joined by ",". */
export const changeNotificationStatus = async (messageIds: string, status: string) =>
  inboxAdapter.sendRequest('changeInboxMessageStatus', {
    messageIds,
    oneId: await CredentialCache.getLoggedInOneId(),
    status,
  });

export const cacheDownloadedNotificationIds = (messages: { _id: string }[] = []) =>
  setItem(StorageKeys.downloadedNotifIds, JSON.stringify(messages.map(({ _id }) => _id)));

export const updateHasNewNotification = (dispatch: Dispatch, hasNew = false) =>
  void dispatch(UserActions.updateHasNewNotification(hasNew));

async function hasUnknownMessage(waitingIds: readonly unknown[]) {
  try {
    const stored = await getItem(StorageKeys.downloadedNotifIds);
    if (!stored) return waitingIds.length > 0;
    const known = new Set((JSON.parse(stored) as unknown[]).map(String));
    return waitingIds.some((id) => !known.has(String(id)));
  } catch {
    return false;
  }
}

/** Compares the messages that wait for the member with those downloaded last. */
export async function checkHasNewNotifications(dispatch: Dispatch, waitingIds: readonly unknown[] = []) {
  updateHasNewNotification(dispatch, await hasUnknownMessage(waitingIds));
}
