/*
 * Loads the member's messages and keeps what is shown in step with what the member does to them. A
 * change is shown at once and sent in the background; until its request has settled it is also
 * laid over any list that arrives. Pending changes live outside the hook, so they survive a closed
 * screen. Loads may overlap, and the latest one alone sets the state.
 */
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AppAnalytics } from '../../services/analytics';
import {
  cacheDownloadedNotificationIds,
  changeNotificationStatus,
  NOTIFICATION_INBOX,
} from '../../services/notifications/inbox';
import { refreshConfig } from '../../services/remoteConfig';
import { useAppSelector } from '../../store/hooks';
import { isTrue } from '../../utils/isTrue';
import { listOf } from '../../utils/requests/plainValues';
import { guardThisSignIn } from '../../utils/waiting/currentSignIn';
import { useLatestOnly } from '../../utils/waiting/useLatestOnly';
import { type InboxMessage, InboxMessageStatus, readMessage } from './messages';

/** Only the next change of the same message waits for these: a late "viewed" would undo a deletion. */
const lastChanges = new Map<string, Promise<unknown>>();

/** The list shows what the member has chosen, whatever becomes of the request. */
function tellServer(messageIds: string[], status: InboxMessageStatus) {
  // Taken when the change is made and called just before sending, since the sign-in may end during
  // the wait. If it throws, the request is skipped.
  const refuseNextMember = guardThisSignIn();
  // A message without an earlier change gives undefined, which Promise.all doesn't wait for.
  const change = Promise.all(messageIds.map((messageId) => lastChanges.get(messageId)))
    .then(() => {
      refuseNextMember();
      return changeNotificationStatus(messageIds.join(','), status);
    })
    .catch(() => undefined);
  // Stored before anything is awaited, so the next change finds it. The stored promise never
  // rejects, and a lost request therefore can't stop later ones.
  for (const messageId of messageIds) lastChanges.set(messageId, change);
  return change;
}

const withStatus = (messages: InboxMessage[], messageIds: string[], status: InboxMessageStatus) =>
  status === InboxMessageStatus.deleted
    ? messages.filter(({ messageId }) => !messageIds.includes(messageId))
    : messages.map((message) => (messageIds.includes(message.messageId) ? { ...message, status } : message));

function markViewed(messages: InboxMessage[]) {
  const messageIds = messages
    .filter(({ status }) => status === InboxMessageStatus.unviewed)
    .map(({ messageId }) => messageId);
  // Without new messages the list is returned as it is and no request goes out.
  if (messageIds.length === 0) return messages;
  void tellServer(messageIds, InboxMessageStatus.viewed);
  return withStatus(messages, messageIds, InboxMessageStatus.viewed);
}

/** What the member has done to messages, as long as a list that comes may know nothing of it. */
let choices: { messageId: string; status: InboxMessageStatus; isSent: boolean }[] = [];

/**
 * Applied in the order they were made, so the last choice for a message wins.
 */
const withChoices = (messages: InboxMessage[]) =>
  choices.reduce((list, { messageId, status }) => withStatus(list, [messageId], status), messages);

export function useInbox() {
  const { i18n } = useTranslation();
  const memberId = useAppSelector(({ user }) => user.memberid ?? '');
  const hasCard = useAppSelector(({ user }) => isTrue(user.profile?.linkedKRX));
  const [messages, setMessages] = useState<InboxMessage[]>([]);
  const [isLoading, setIsLoading] = useState(true);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const beginLoad = useLatestOnly();

  const load = useCallback(async () => {
    const isCurrent = beginLoad();
    // Changes settled before this request are left to the server's answer, even if they failed.
    // Those still on their way stay, and so do later ones.
    choices = choices.filter(({ isSent }) => !isSent);
    setIsRefreshing(true);
    const answer = await NOTIFICATION_INBOX<InboxMessage>(memberId, hasCard ? 'cardId' : 'oneId').catch(
      () => null,
    );
    // A newer load has taken over and will set the flags itself.
    if (!isCurrent()) return;
    const hasList = isTrue(answer?.success);
    if (hasList) {
      const list = listOf<InboxMessage>(answer?.result).map(readMessage);
      // Choices come first: a message just deleted or read is then no longer unviewed, and no
      // "viewed" is sent after it.
      const received = markViewed(withChoices(list));
      if (received.some(({ imageUrl }) => imageUrl))
        void AppAnalytics.currentInstance.trackEvent('Notification list with image exist');
      setMessages(received);
      // With those whose deletion is still on its way: Home must not call them new.
      cacheDownloadedNotificationIds(list).catch(() => undefined);
    }
    // After a failure the messages shown before remain.
    setHasFailed(!hasList);
    setIsLoading(false);
    setIsRefreshing(false);
  }, [beginLoad, memberId, hasCard]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the messages come in the shown language
  useEffect(() => void load(), [load, i18n.language]);

  // It names the layout of the messages opened next.
  useEffect(() => void refreshConfig(), []);

  const updateMessageStatus = useCallback((messageId: string, status: InboxMessageStatus) => {
    const choice = { messageId, status, isSent: false };
    choices.push(choice);
    // Builds on the latest list, so several changes made before a render don't overwrite one
    // another.
    setMessages((shown) => withStatus(shown, [messageId], status));
    void tellServer([messageId], status).then(() => {
      // Changes the very object in choices, which the next load then drops.
      choice.isSent = true;
    });
  }, []);
  const deleteMessage = useCallback(
    (messageId: string) => updateMessageStatus(messageId, InboxMessageStatus.deleted),
    [updateMessageStatus],
  );

  return { messages, isLoading, isRefreshing, hasFailed, reload: load, deleteMessage, updateMessageStatus };
}
