import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { goBack } from '../../../navigation/goTo';
import { systemAlert } from '../../../platform/systemAlert';
import { contentAddress } from '../../../services/content/contentUrls';
import { UPDATE_CHECK_IN_STATUS } from '../../../services/hotelSystem/checkIn';
import { type CheckinPaymentMode, GET_PAYMENT_MODE } from '../../../services/hotelSystem/payment';
import { SET_REFRESH_PAGE } from '../../../services/hotelSystem/reservation';
import { UNASSIGN_ROOM } from '../../../services/hotelSystem/rooms';
import { useAppSelector } from '../../../store/hooks';
import { store } from '../../../store/store';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { chargeLines, disableAutoCheckIn, isAutoCheckInAtFirst, totalsOf } from './charges';

/** Who came from the queue, only to pay for being early, goes on waiting for the free check-in. */
function goOnWaiting() {
  const { checkin, digitalKey } = store.getState();
  const folioId = checkin.checkinRoomData?.FolioID;
  if (
    folioId &&
    digitalKey.checkInStatus.isRequestedAutoCheckIn &&
    digitalKey.checkinRoomData?.FolioID === folioId
  )
    UPDATE_CHECK_IN_STATUS(true, folioId).catch(() => undefined);
}

/** Back to the step before, which loads its guests again. */
export function goBackToGuests() {
  goOnWaiting();
  SET_REFRESH_PAGE(store.dispatch, true);
  goBack();
}

/** Gives the room back on the way out; the page doesn't wait for that. */
export function handleBackButton() {
  const { checkinRoomData, reservationNoList } = store.getState().checkin;
  if (checkinRoomData)
    UNASSIGN_ROOM(store.dispatch, { ...checkinRoomData, reservationNoList }).catch(() => undefined);
  goBackToGuests();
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
  const checkin = useAppSelector((state) => state.checkin);
  const [isAutoCheckIn, setIsAutoCheckIn] = useState(() => isAutoCheckInAtFirst(checkin));
  const [ways, setWays] = useState<PaymentWays>();
  const [payMode, setPayMode] = useState<CheckinPaymentMode>();
  const lines = chargeLines(checkin, isAutoCheckIn);

  const propertyCode = useRef(checkin.checkinRoomData?.PropertyCode ?? '');
  /** Who owes nothing either way needs no way to pay. */
  const canOwe = useRef(totalsOf(chargeLines(checkin, false), checkin).totalPayment > 0);
  useEffect(() => {
    if (!canOwe.current) return;
    const isCurrent = begin();
    loadPaymentWays(propertyCode.current).then(
      (loaded) => isCurrent() && setWays(loaded),
      () => {
        if (!isCurrent()) return;
        systemAlert('', t('auth.went_wrong'));
        handleBackButton();
      },
    );
  }, [begin, t]);

  return {
    checkin,
    lines,
    totals: totalsOf(lines, checkin),
    autoCheckIn: {
      isChosen: isAutoCheckIn,
      isLocked: disableAutoCheckIn(checkin),
      choose: setIsAutoCheckIn,
    },
    payment: {
      /** Absent while they are being retrieved. */
      labels: ways?.modes.map(({ PaymentMode }) => PaymentMode),
      mode: payMode,
      choose: (label: string) => setPayMode(ways?.modes.find(({ PaymentMode }) => PaymentMode === label)),
      backendUrl: ways?.backendUrl ?? '',
    },
  };
}

export type Summary = ReturnType<typeof useSummary>;
