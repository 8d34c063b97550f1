/*
 * Builds the answers with which the engine turns a request down, each with an English and a
 * Chinese message. They are functions, so `refuse` runs anew for each refusal.
 */
import { refuse } from '../adapter';

export const invalidStay = () =>
  refuse('Please choose the dates of your stay again.', '请重新选择您的入住日期。');
export const unknownProduct = () => refuse('This product is no longer offered.', '此产品已停止销售。');
export const soldOut = () =>
  refuse(
    'Sorry, this was sold out a moment ago. Please choose another date.',
    '抱歉，刚刚售罄，请选择其他日期。',
  );
export const noEngineSession = () =>
  refuse('The booking system has no session for you. Please try again.', '预订系统中没有您的会话，请重试。');
export const cartExpired = () => refuse('Your cart has expired, please retry.', '您的购物车已过期，请重试。');
