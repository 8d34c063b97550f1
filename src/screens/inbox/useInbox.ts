import { useCallback, useEffect, useState } from 'react';
import { AppAnalytics } from '../../services/analytics';
import {
  cacheDownloadedNotificationIds,
  changeNotificationStatus,
  NOTIFICATION_INBOX,
} from '../../services/inbox';
import { useAppSelector } from '../../store/hooks';
import { isTrue } from '../../utils/flags';
import { useLatestOnly } from '../../utils/latestOnly';
import { type InboxMessage, InboxMessageStatus } from './messages';

/** The list shows what the member has chosen; whether the server has heard of it is not waited for. */
const tellServer = (messageIds: string, status: InboxMessageStatus) =>
  void changeNotificationStatus(messageIds, status).catch(() => undefined);

function markViewed(messages: InboxMessage[]) {
  const fresh = messages.filter(({ status }) => status === InboxMessageStatus.unviewed);
  if (fresh.length > 0)
    tellServer(fresh.map(({ messageId }) => messageId).join(','), InboxMessageStatus.viewed);
  return messages.map((message) =>
    fresh.includes(message) ? { ...message, status: InboxMessageStatus.viewed } : message,
  );
}

export function useInbox() {
  const memberId = useAppSelector(({ user }) => user.memberid ?? '');
  const hasCard = useAppSelector(({ user }) => Boolean(user.profile?.linkedKRX));
  const [messages, setMessages] = useState<InboxMessage[]>([]);
  const [isLoading, setIsLoading] = useState(true);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const beginLoad = useLatestOnly();

  const load = useCallback(async () => {
    const isCurrent = beginLoad();
    setIsRefreshing(true);
    const answer = await NOTIFICATION_INBOX<InboxMessage>(memberId, hasCard ? 'cardId' : 'oneId').catch(
      () => null,
    );
    if (!isCurrent()) return;
    const hasList = isTrue(answer?.success) && Array.isArray(answer?.result);
    if (hasList) {
      const received = markViewed(answer?.result ?? []);
      if (received.some(({ imageUrl }) => imageUrl))
        void AppAnalytics.currentInstance.trackEvent('Notification list with image exist');
      setMessages(received);
      cacheDownloadedNotificationIds(received).catch(() => undefined);
    }
    setHasFailed(!hasList);
    setIsLoading(false);
    setIsRefreshing(false);
  }, [beginLoad, memberId, hasCard]);

  useEffect(() => void load(), [load]);

  const changeStatus = (messageId: string, status: InboxMessageStatus) => {
    setMessages((shown) =>
      status === InboxMessageStatus.deleted
        ? shown.filter((message) => message.messageId !== messageId)
        : shown.map((message) => (message.messageId === messageId ? { ...message, status } : message)),
    );
    tellServer(messageId, status);
  };

  return { messages, isLoading, isRefreshing, hasFailed, reload: load, changeStatus };
}
