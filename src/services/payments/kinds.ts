import type { TextKey } from '../../i18n/textKeys';
import { goTo } from '../../navigation/goTo';
import { HOME_STACK_NAV, PROFILE_STACK_NAV } from '../../navigation/routes';
import { hasBooking } from '../myTrips';
import { findTransaction } from '../wallet/history';
import type { OpenPayment, PaymentKind } from './openPayments';

/** That a payment was made, with its time if that is known. */
export type Proof = { transactedAt?: string };

type Kind = {
  name: TextKey;
  /** One look that tells for certain. "Not there" proves nothing: lists show what has ended well. */
  find?: (payment: OpenPayment) => Promise<Proof | undefined>;
  /** Where the guest can see for themselves. */
  place: { name: TextKey; open: () => void };
};

const TRANSACTIONS: Kind['place'] = {
  name: 'ewallet.view_transactions',
  open: () => goTo(HOME_STACK_NAV.ewalletTransactionHistoryScreen, { walletType: '' }),
};

const ECASH_HISTORY: Kind['place'] = {
  name: 'ewallet.view_transactions',
  open: () => goTo(PROFILE_STACK_NAV.ecashTransactionHistoryScreen),
};

export const KINDS: Record<PaymentKind, Kind> = {
  purchase: {
    name: 'payments.purchase',
    find: async ({ reference }) => (reference && (await hasBooking(reference)) ? {} : undefined),
    place: { name: 'navbar.my_trips', open: () => goTo(HOME_STACK_NAV.myTripsScreen) },
  },
  transfer: { name: 'payments.transfer', find: findTransaction, place: TRANSACTIONS },
  topUp: { name: 'payments.top_up', find: findTransaction, place: TRANSACTIONS },
  floatTopUp: { name: 'payments.float_top_up', place: ECASH_HISTORY },
  slotTransfer: { name: 'payments.slot_transfer', place: ECASH_HISTORY },
  redemption: {
    name: 'payments.redemption',
    place: { name: 'navbar.myrewards', open: () => goTo(HOME_STACK_NAV.myRewardsScreen) },
  },
};
