/** What costs money or points. The names stand where the sentences have {{payment}}. */
export const payments = {
  purchase: 'Your purchase of {{amount}}',
  transfer: 'Your transfer of {{amount}} to {{name}}',
  top_up: 'Your top-up of {{amount}}',
  float_top_up: 'Your e-Cash top-up of {{amount}}',
  slot_transfer: 'Your transfer of {{amount}} to the slot machine {{name}}',
  redemption: 'Your redemption of “{{name}}”',
  made: '{{payment}} was successful.',
  made_earlier: '{{payment}} had already gone through. It has not been made again.',
  refused: '{{payment}} was not made.',
  unconfirmed:
    '{{payment}} has had no confirmation yet. Please check whether it was made before you repeat it.',
  question: '{{payment}} has had no confirmation yet. Do you want to make it again?',
  repeat: 'Make it again',
};
