import { toText } from '../../utils/requests/plainValues';

export const InboxMessageStatus = { unviewed: '0', viewed: '1', read: '2', deleted: '3' } as const;
export type InboxMessageStatus = (typeof InboxMessageStatus)[keyof typeof InboxMessageStatus];

export type InboxMessage = {
  /** For changes of the status. */
  messageId: string;
  /** For the list of messages that this phone has seen. */
  _id: string;
  status: string;
  title?: string;
  body?: string;
  imageUrl?: string;
  link?: string;
  sentAt: string;
};

/** People write the messages: a title may well be a number, and a text missing. */
export const readMessage = (message: InboxMessage): InboxMessage => ({
  ...message,
  status: toText(message.status),
  title: toText(message.title).trim(),
  body: toText(message.body).trim(),
});

export const isRead = ({ status }: InboxMessage) => status > InboxMessageStatus.viewed;
