import { changeNotificationStatus } from '../../services/notifications/inbox';
import { isTrue } from '../../utils/isTrue';
import { forThisSignIn } from '../../utils/waiting/currentSignIn';
import { type InboxMessage, InboxMessageStatus } from './messages';

/** Milliseconds before the next try; each one that fails doubles them. */
const SHORTEST_PAUSE = 2_000;
const LONGEST_PAUSE = 60_000;
/** A change that the server never takes must not hold up the later ones. */
const MAX_REFUSALS = 3;

type Change = { messageIds: string[]; status: InboxMessageStatus };
type StatusUpdate = Change & { isStillThere: () => boolean; refusals: number };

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
      const update = updates[heard];
      if (!update.isStillThere()) continue;
      const answer = await changeNotificationStatus(update.messageIds.join(','), update.status);
      if (isTrue(answer.success)) continue;
      update.refusals += 1;
      if (update.refusals < MAX_REFUSALS) throw new Error('The server refused the change.');
    }
    pause = SHORTEST_PAUSE;
  } catch {
    nextTry = setTimeout(sendUpdates, pause);
    pause = Math.min(2 * pause, LONGEST_PAUSE);
  }
  isSending = false;
}

export function tellServer(messageIds: string[], status: InboxMessageStatus) {
  updates.push({ messageIds, status, isStillThere: forThisSignIn(), refusals: 0 });
  void sendUpdates();
}

export const withStatus = (messages: InboxMessage[], { messageIds, status }: Change) =>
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
