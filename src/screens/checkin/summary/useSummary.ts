import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useClosePage } from '../../../navigation/useClosePage';
import { systemAlert } from '../../../platform/systemAlert';
import { contentAddress } from '../../../services/content/contentUrls';
import { type CheckinPaymentMode, GET_PAYMENT_MODE } from '../../../services/hotelSystem/payment';
import { isInQueue, returnToQueue } from '../../../services/hotelSystem/queuePlace';
import { SET_REFRESH_PAGE } from '../../../services/hotelSystem/reservation';
import { UNASSIGN_ROOM } from '../../../services/hotelSystem/rooms';
import { paymentOf } from '../../../services/hotelSystem/stayPayments';
import { useAppSelector } from '../../../store/hooks';
import { store } from '../../../store/store';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { chargeLines, disableAutoCheckIn, isAutoCheckInAtFirst, totalsOf } from './charges';

/** Who came from the queue, only to pay for being early, goes on waiting for the free check-in. */
function goOnWaiting() {
  const stay = store.getState().checkin.checkinRoomData;
  // The hotel would give the room of a guest who waits to others.
  if (stay && !paymentOf(stay) && isInQueue(stay)) void returnToQueue(stay);
}

/** Back to the step before, which loads its guests again. */
function goBackToGuests(closePage: () => void) {
  goOnWaiting();
  SET_REFRESH_PAGE(store.dispatch, true);
  closePage();
}

/** Gives a room that isn't paid back on the way out; the page doesn't wait for that. */
function handleBackButton(closePage: () => void) {
  const { checkinRoomData, reservationNoList } = store.getState().checkin;
  if (checkinRoomData)
    UNASSIGN_ROOM(store.dispatch, { ...checkinRoomData, reservationNoList }).catch(() => undefined);
  goBackToGuests(closePage);
}

type PaymentWays = { modes: CheckinPaymentMode[]; backendUrl: string };

async function loadPaymentWays(propertyCode: string): Promise<PaymentWays> {
  const [modes, backendUrl] = await Promise.all([
    GET_PAYMENT_MODE(propertyCode),
    contentAddress('MOBILEPAYMENTURL', ''),
  ]);
  // Without it the hotels' system would never hear of a payment.
  if (!backendUrl) throw new Error('There is no address for payments');
  return { modes, backendUrl };
}

/** What the guest has to pay, and how; and whether to check in now or automatically after 3 pm. */
export function useSummary() {
  const { t } = useTranslation();
  const begin = useLatestOnly();
  const closePage = useClosePage();
  // What is charged stays what the guest has read, even while the room is given back behind a dialog.
  const [checkin, setCheckin] = useState(() => store.getState().checkin);
  const stayPayment = useAppSelector(
    (state) => state.checkin.stayPayments[checkin.checkinRoomData?.FolioID ?? ''],
  );
  const [isAutoCheckIn, setIsAutoCheckIn] = useState(() => !stayPayment && isAutoCheckInAtFirst(checkin));
  const [ways, setWays] = useState<PaymentWays>();
  const [payMode, setPayMode] = useState<CheckinPaymentMode>();
  const lines = chargeLines(checkin, isAutoCheckIn);

  const propertyCode = useRef(checkin.checkinRoomData?.PropertyCode ?? '');
  /** Who owes nothing either way needs no way to pay. */
  const canOwe = useRef(
    stayPayment !== 'paid' && totalsOf(chargeLines(checkin, false), checkin).totalPayment > 0,
  );
  useEffect(() => {
    if (!canOwe.current) return;
    const isCurrent = begin();
    loadPaymentWays(propertyCode.current).then(
      (loaded) => isCurrent() && setWays(loaded),
      () => {
        if (!isCurrent()) return;
        systemAlert('', t('auth.went_wrong'));
        handleBackButton(closePage);
      },
    );
  }, [begin, closePage, t]);

  const totals = totalsOf(lines, checkin);
  const isPaid = stayPayment === 'paid';
  return {
    checkin,
    lines,
    totals,
    stayPayment,
    hasToPay: totals.totalPayment > 0 && !isAutoCheckIn && !isPaid,
    autoCheckIn: {
      isChosen: isAutoCheckIn,
      isLocked: isPaid || disableAutoCheckIn(checkin),
      choose: setIsAutoCheckIn,
    },
    payment: {
      /** Absent while they are being retrieved. */
      labels: ways?.modes.map(({ PaymentMode }) => PaymentMode),
      mode: payMode,
      choose: (label: string) => setPayMode(ways?.modes.find(({ PaymentMode }) => PaymentMode === label)),
      backendUrl: ways?.backendUrl ?? '',
    },
    /** For charges that have changed since the page was opened. */
    showPresentCharges: () => setCheckin(store.getState().checkin),
    goBackToGuests: () => goBackToGuests(closePage),
    leave: () => handleBackButton(closePage),
  };
}

export type Summary = ReturnType<typeof useSummary>;
