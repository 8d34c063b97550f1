import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AppAnalytics } from '../../services/analytics';
import { cacheDownloadedNotificationIds, NOTIFICATION_INBOX } from '../../services/notifications/inbox';
import { useAppSelector } from '../../store/hooks';
import { isTrue } from '../../utils/isTrue';
import { useLatestOnly } from '../../utils/waiting/useLatestOnly';
import { type InboxMessage, InboxMessageStatus, readMessage } from './messages';
import { beginList, tellServer, withStatus } from './statusUpdates';

function markViewed(messages: InboxMessage[]) {
  const messageIds = messages
    .filter(({ status }) => status === InboxMessageStatus.unviewed)
    .map(({ messageId }) => messageId);
  if (messageIds.length === 0) return messages;
  tellServer(messageIds, InboxMessageStatus.viewed);
  return withStatus(messages, { messageIds, status: InboxMessageStatus.viewed });
}

export function useInbox() {
  const { i18n } = useTranslation();
  const memberId = useAppSelector(({ user }) => user.memberid ?? '');
  const hasCard = useAppSelector(({ user }) => Boolean(user.profile?.linkedKRX));
  const [messages, setMessages] = useState<InboxMessage[]>([]);
  const [isLoading, setIsLoading] = useState(true);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const beginLoad = useLatestOnly();

  const load = useCallback(async () => {
    const isCurrent = beginLoad();
    const withLaterChanges = beginList();
    setIsRefreshing(true);
    const answer = await NOTIFICATION_INBOX<InboxMessage>(memberId, hasCard ? 'cardId' : 'oneId').catch(
      () => null,
    );
    if (!isCurrent()) return;
    const hasList = isTrue(answer?.success) && Array.isArray(answer?.result);
    if (hasList) {
      const received = markViewed(withLaterChanges((answer?.result ?? []).map(readMessage)));
      if (received.some(({ imageUrl }) => imageUrl))
        void AppAnalytics.currentInstance.trackEvent('Notification list with image exist');
      setMessages(received);
      cacheDownloadedNotificationIds(received).catch(() => undefined);
    }
    setHasFailed(!hasList);
    setIsLoading(false);
    setIsRefreshing(false);
  }, [beginLoad, memberId, hasCard]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the messages come in the shown language
  useEffect(() => void load(), [load, i18n.language]);

  /** The list shows what the member has chosen; whether the server has heard of it is not waited for. */
  const changeStatus = (messageId: string, status: InboxMessageStatus) => {
    setMessages((shown) => withStatus(shown, { messageIds: [messageId], status }));
    tellServer([messageId], status);
  };

  return { messages, isLoading, isRefreshing, hasFailed, reload: load, changeStatus };
}
