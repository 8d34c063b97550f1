import type { Answer } from '../adapter';

/** A text in English and Chinese. */
export type Wording = readonly [en: string, zh: string];

/** How the wallet words a refusal, in an answer as in a failed transaction. */
export const errorRecord = ([message, messageZH]: Wording) => ({
  message,
  messages: { EN: message, CN: messageZH },
  descriptions: { EN: message, CN: messageZH },
});

/** An answer of the wallet: it reports refusals in a record of its own. */
export const walletError = (...wording: Wording): Answer => ({
  isSuccessful: true,
  error: errorRecord(wording),
});

export const walletItem = (item?: unknown, more: object = {}): Answer => ({
  isSuccessful: true,
  item,
  ...more,
});

/** The wallet writes null for an empty list. */
export const walletItems = (items: object[], more: object = {}) =>
  walletItem(undefined, { items: items.length > 0 ? items : null, ...more });

export const noWalletSession = () =>
  walletError('Your e-wallet session has expired. Please try again.', '您的电子钱包连线已过期，请重试。');
export const noSuchPayment = () => walletError('This payment is not known.', '找不到此付款。');
export const wrongPin = () => walletError('The payment PIN is wrong.', '支付密码错误。');
