import type { payments as english } from '../en/payments';

export const payments: typeof english = {
  purchase: '您 {{amount}} 的消费',
  transfer: '您向{{name}}转账的 {{amount}}',
  top_up: '您 {{amount}} 的充值',
  float_top_up: '您 {{amount}} 的电子现金充值',
  slot_transfer: '您向角子机 {{name}} 转账的 {{amount}}',
  redemption: '您对“{{name}}”的兑换',
  made: '{{payment}}已成功。',
  made_earlier: '{{payment}}先前已成功，这次没有再发送。',
  unconfirmed: '{{payment}}尚未得到确认。再次操作前，请先查看是否已成功。',
  question: '{{payment}}尚未得到确认。要再做一次吗？',
  repeat: '再做一次',
};
