/*
 * Answers the app's calls about a casino member's float and e-Cash, and gathers the cashless
 * procedures into one adapter. Apart from verificationService, which makes the check itself, they
 * are wrapped by forMembers, so a caller without a casino card is refused before the procedure
 * runs. Balance and history settle open top-ups first and then read the member's figures.
 */
import dayjs from 'dayjs';
import { type Adapter, ok, type Procedure, refuse } from '../adapter';
import type { Member } from '../members/members';
import { LEAST_TOP_UP, largestTopUp, movementsOf } from './accounts';
import { clearSlotCodes } from './slotCodes';
import {
  forgetTopUps,
  fundTransactionRegistration,
  settleTopUps,
  transactionPaymentService,
  updatePaymentStatus,
} from './topUps';
import {
  ecashQrVerification,
  forgetTransfers,
  getTransferRequestStatus,
  redeemAndTransferCredit,
  redemptionEnquiryAndRegistration,
  verifyEcashPin,
} from './transfers';

/**
 * A member without a card is not admitted either.
 */
const isAdmitted = (member: Member) => member.card?.line === 'casino';
const notAdmitted = () => refuse('Your card has no eCash account.', '您的会员卡没有电子现金账户。');

/** The casino admits the holders of its own cards to the e-cash account. */
const verificationService: Procedure = ({ member }) =>
  isAdmitted(member) ? ok(undefined, { isBarred: false }) : notAdmitted();

/**
 * Settling comes before the figures are read, or a payment credited by this very call would be
 * missing from the answer.
 */
const accountEnquiryService: Procedure = ({ member }) => {
  settleTopUps(member);
  const { float, pendingVerification, pendingRefund } = member.cashless;
  return ok(undefined, {
    minimumTransferAmount: LEAST_TOP_UP,
    maximumTopupAmount: largestTopUp(member),
    amountPendingRefund: pendingRefund,
    amountPendingVerification: pendingVerification,
    floatBalance: float,
    ecashBalance: member.eCash,
  });
};

/** How many movements the history tells. */
const LATEST = 5;

const playerHistoryTransaction: Procedure = ({ member }) => {
  settleTopUps(member);
  // The list runs from oldest to newest, so the slice keeps the newest five, still in that order.
  const latest = movementsOf(member).slice(-LATEST);
  // An empty history is sent as null, not as an empty list.
  if (latest.length === 0) return ok(undefined, { historyTransactions: null });
  return ok(undefined, {
    historyTransactions: latest.map(({ id, at, type, status, amount, place }) => ({
      trxid: id,
      transactionDatetime: dayjs(at).format('DD MMM YYYY, h:mmA'),
      transactionType: type,
      trxStatus: status,
      topupAmount: amount.toFixed(2),
      locationArea: place ? JSON.stringify(place) : null,
    })),
  });
};

/**
 * The card is checked at the time of the call, not when the adapter is built, so a member who
 * gains or loses a casino card is treated accordingly from the next call on.
 */
const forMembers = (procedures: Record<string, Procedure>) =>
  Object.fromEntries(
    Object.entries(procedures).map(([name, procedure]): [string, Procedure] => [
      name,
      (call) => (isAdmitted(call.member) ? procedure(call) : notAdmitted()),
    ]),
  );

/** The casino's cashless system. */
export const casinoAdapter: Adapter = {
  name: 'cmtsAdapter',
  procedures: {
    verificationService,
    ...forMembers({
      accountEnquiryService,
      playerHistoryTransaction,
      ecashQrVerification,
      redemptionEnquiryAndRegistration,
      verifyEcashPin,
      redeemAndTransferCredit,
      getTransferRequestStatus,
      fundTransactionRegistration,
      transactionPaymentService,
    }),
  },
  // Clears the codes, transfers and top-ups held by the other modules. Balances belong to the
  // members and are not touched here.
  reset: () => {
    clearSlotCodes();
    forgetTransfers();
    forgetTopUps();
  },
};

/** The casino's books, which hear of every payment at the gateway. */
export const casinoBooksAdapter: Adapter = { name: 'crintAdapter', procedures: { updatePaymentStatus } };
