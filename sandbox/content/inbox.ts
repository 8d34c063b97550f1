/*
 * Serves a member's inbox from one fixed list of messages, with each member's statuses kept apart
 * from it. Both procedures name a message by copyId, so the ids that reading hands out are those
 * that changing accepts. A message without a stored status counts as unviewed, and a reset forgets
 * all statuses.
 */
import { type Adapter, ok, type Procedure, refuse } from '../adapter';
import { type Member, memberIdOf } from '../members/members';
import { settings } from '../settings';
import { inboxMessages, type Message } from './inboxMessages';

/**
 * The names below are taken by position, so the order matters: '0' is unviewed and '3' deleted.
 */
const STATUSES = ['0', '1', '2', '3'];
const [UNVIEWED, , , DELETED] = STATUSES;

/** What each member has done with each message. */
let statuses = new WeakMap<Member, Map<string, string>>();

function statusesOf(member: Member) {
  const held = statuses.get(member) ?? new Map<string, string>();
  statuses.set(member, held);
  return held;
}

/** Names one member's copy of a message. */
const copyId = (member: Member, { id }: Message) => `${id}-${member.oneId}`;
/**
 * The two extra hours keep a message of today in the past: 0 days gives 2 hours ago, 2 days gives
 * 50.
 */
const sentAt = ({ daysAgo }: Message) => new Date(Date.now() - (daysAgo * 24 + 2) * 3600_000).toISOString();

/**
 * A form wins over a page; with neither, the link is an empty string.
 */
function linkOf({ page, form }: Message, language: 'en' | 'zh_cn') {
  if (form) return `https://${settings.webFormHost}/${language}/${form}.html`;
  return page ? `${settings.siteUrl}/${language}/${page}.html` : '';
}

const retrieveInboxMessages: Procedure = ({ params, member, origin, language }) => {
  const owner = params.cardId ?? params.oneId;
  if (owner !== memberIdOf(member) && owner !== member.oneId)
    return refuse('These messages belong to another member.', '此类讯息属于其他会员。');
  const held = statusesOf(member);
  const messages = inboxMessages
    .map((message) => ({ message, status: held.get(copyId(member, message)) ?? UNVIEWED }))
    .filter(({ status }) => status !== DELETED)
    .map(({ message, status }) => ({
      _id: message.id,
      messageId: copyId(member, message),
      status,
      title: message.title[language],
      body: message.body[language],
      imageUrl: message.picture ? `${origin}/pictures/${message.picture}` : '',
      link: linkOf(message, language === 'zh' ? 'zh_cn' : 'en'),
      sentAt: sentAt(message),
    }));
  // Once everything is deleted the answer carries null, not an empty list.
  return ok(messages.length ? messages : null);
};

const changeInboxMessageStatus: Procedure = ({ params, member }) => {
  const { messageIds = '', status = '' } = params;
  const own = new Set(inboxMessages.map((message) => copyId(member, message)));
  const ids = messageIds.split(',');
  // All ids are checked before the first is written, so a refusal changes nothing. An empty
  // messageIds splits into one empty id, which is refused.
  if (!STATUSES.includes(status) || !ids.every((id) => own.has(id)))
    return refuse('The message could not be changed.', '无法更改此讯息。');
  for (const id of ids) statusesOf(member).set(id, status);
  return ok();
};

/** The messages that the resort sends to its members. */
export const notificationInboxAdapter: Adapter = {
  name: 'notificationInboxAdapter',
  procedures: { retrieveInboxMessages, changeInboxMessageStatus },
  reset: () => {
    statuses = new WeakMap();
  },
};
