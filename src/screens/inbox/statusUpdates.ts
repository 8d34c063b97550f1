import { changeNotificationStatus } from '../../services/inbox';
import { forThisSignIn } from '../../utils/signIn';
import { type InboxMessage, InboxMessageStatus } from './messages';

/** Milliseconds before the next try; each one that fails doubles them. */
const SHORTEST_PAUSE = 2_000;
const LONGEST_PAUSE = 60_000;

type StatusUpdate = { messageIds: string[]; status: InboxMessageStatus; isStillThere: () => boolean };

/** Everything that was done to messages since the app has started; the server has heard of the first ones. */
const updates: StatusUpdate[] = [];
let heard = 0;

let isSending = false;
let pause = SHORTEST_PAUSE;
let nextTry: ReturnType<typeof setTimeout>;

/**
 * One after the other: a "viewed" that overtook a "deleted" would bring the message back. What has failed
 * goes out again before anything later, also when the inbox has been closed.
 */
async function sendUpdates() {
  if (isSending) return;
  clearTimeout(nextTry);
  isSending = true;
  try {
    for (; heard < updates.length; heard += 1) {
      const { messageIds, status, isStillThere } = updates[heard];
      if (isStillThere()) await changeNotificationStatus(messageIds.join(','), status);
    }
    pause = SHORTEST_PAUSE;
  } catch {
    nextTry = setTimeout(sendUpdates, pause);
    pause = Math.min(2 * pause, LONGEST_PAUSE);
  }
  isSending = false;
}

export function tellServer(messageIds: string[], status: InboxMessageStatus) {
  updates.push({ messageIds, status, isStillThere: forThisSignIn() });
  void sendUpdates();
}

export const withStatus = (
  messages: InboxMessage[],
  { messageIds, status }: Pick<StatusUpdate, 'messageIds' | 'status'>,
) =>
  status === InboxMessageStatus.deleted
    ? messages.filter(({ messageId }) => !messageIds.includes(messageId))
    : messages.map((message) => (messageIds.includes(message.messageId) ? { ...message, status } : message));

/**
 * Call it before a list is asked for. The function that it gives adds to the list what the server may not
 * have known when it answered.
 */
export function beginList() {
  const first = heard;
  void sendUpdates();
  return (messages: InboxMessage[]) =>
    updates
      .slice(first)
      .filter(({ isStillThere }) => isStillThere())
      .reduce(withStatus, messages);
}
