/*
 * Builds payment messages in two steps: the first five texts and `redemption` name a payment, and
 * the later ones take such a name as `{{payment}}` and say how it ended.
 */
import type { payments as english } from '../en/payments';

/**
 * With an amount of 50, `purchase` gives "您的 50 订单", and `made` turns that into "您的 50 订单已成功。".
 * The naming texts therefore stay noun phrases without a full stop.
 */
export const payments: typeof english = {
  purchase: '您的 {{amount}} 订单',
  transfer: '您给 {{name}} 的 {{amount}} 转账',
  top_up: '您的 {{amount}} 充值',
  float_top_up: '您的 {{amount}} e-Cash充值',
  slot_transfer: '您给角子机 {{name}} 的 {{amount}} 转账',
  redemption: '“{{name}}”的兑换',
  made: '{{payment}}已成功。',
  made_earlier: '{{payment}}先前已成功，这次没有重复提交。',
  refused: '{{payment}}未成功。',
  unconfirmed: '{{payment}}尚未得到确认。再次提交前，请先查看是否已成功。',
  question: '{{payment}}尚未得到确认。要再次提交吗？',
  repeat: '再次提交',
};
