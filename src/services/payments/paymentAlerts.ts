import dayjs from 'dayjs';
import i18n from '../../i18n/i18n';
import { systemAlert } from '../../platform/systemAlert';
import { KINDS, type Proof } from './kinds';
import type { Payment } from './openPayments';

/** "Your transfer of RM 10.00 to Mei". */
const nameOf = ({ kind, amount = '', name = '' }: Payment) => i18n.t(KINDS[kind].name, { amount, name });

/** Tells of a payment that was made though no answer came, with its time if that is known. */
export function tellMade(
  text: 'payments.made' | 'payments.made_earlier',
  payment: Payment,
  { transactedAt }: Proof,
) {
  const time = transactedAt && `\n\n${dayjs(transactedAt).format('DD MMM YYYY, h:mm a')}`;
  systemAlert('', i18n.t(text, { payment: nameOf(payment) }) + (time || ''));
}

export function tellUnconfirmed(payment: Payment) {
  const { place } = KINDS[payment.kind];
  const reference = payment.reference && `\n\n${i18n.t('reference_no')}: ${payment.reference}`;
  systemAlert('', i18n.t('payments.unconfirmed', { payment: nameOf(payment) }) + (reference || ''), [
    { text: i18n.t('ok_text'), style: 'cancel' },
    { text: i18n.t(place.name), onPress: place.open },
  ]);
}

/** Tells whoever has left its page that a payment was refused, and why if that is known. */
export function tellRefused(payment: Payment, reason = '') {
  systemAlert('', [i18n.t('payments.refused', { payment: nameOf(payment) }), reason].join('\n\n').trim());
}

export const askWhetherToRepeat = (payment: Payment) =>
  new Promise<boolean>((resolve) =>
    systemAlert(
      '',
      i18n.t('payments.question', { payment: nameOf(payment) }),
      [
        { text: i18n.t('cancel_button_text'), style: 'cancel', onPress: () => resolve(false) },
        { text: i18n.t('payments.repeat'), onPress: () => resolve(true) },
      ],
      { cancelable: false },
    ),
  );
