/*
 * Builds ready-made refusal answers in English and Chinese for account procedures to return as
 * their own result. The entries are functions, so a refusal is made afresh when a check fails.
 */
import { refuse } from '../adapter';
import type { Contact } from './contacts';

/** Refusals that several procedures share. */
export const refusals = {
  wrongCode: () =>
    refuse('The OTP is invalid or has expired. Please try again.', '验证码无效或已过期，请重试。'),
  noContact: () => refuse('Please enter a mobile number or an email address.', '请输入手机号码或电邮地址。'),
  // Any kind other than 'email' gets the mobile wording.
  taken: ({ kind }: Contact) =>
    kind === 'email'
      ? refuse('This email address is already registered.', '此电邮地址已被注册。')
      : refuse('This mobile number is already registered.', '此手机号码已被注册。'),
  documentTaken: () =>
    refuse('This identity card or passport number is already registered.', '此身份证或护照号码已被注册。'),
  // The current password counts among the three, because setPassword keeps its digest first in the
  // same list.
  passwordReused: () =>
    refuse('You must not reuse your previous 3 passwords.', '您不可重复使用最近三次的密码。'),
  wrongPassword: () =>
    refuse('Your current password is incorrect. Please try again.', '您目前的密码不正确，请重试。'),
  noCard: () => refuse('No rewards card was found for these details.', '没有找到与此资料相符的会员卡。'),
  incomplete: () => refuse('Please complete your details to proceed.', '请先填妥您的资料。'),
};
