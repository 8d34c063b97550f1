/*
 * Supplies the card id and two formatted totals from the store, and keeps them fresh. One renew
 * function asks the services, and it is handed both to the focus effect and to useRenewal. The
 * answers are not returned from here: they come back through the store.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { GET_MEMBER_POINT_DETAILS } from '../../../services/account/memberDetails';
import { refreshEcash } from '../../../services/casino';
import { hotelIdOf } from '../../../services/hotelSystem/memberGuest';
import { useRenewal } from '../../../services/renewal';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { parseFloatString } from '../../../utils/text/numbers';
import { isValidKrxId } from '../../../utils/text/validation';
import { dispatchForThisSignIn } from '../../../utils/waiting/currentSignIn';
import { useTierInfo } from './useTierInfo';

/**
 * Empty, zero and unreadable values all become "0.00"; anything else goes through
 * parseFloatString.
 */
const figure = (value: unknown) => (value && Number(value) ? parseFloatString(String(value)) : '0.00');

/**
 * The member's points. Today's are asked for whenever the profile comes to the front, and so is the e-Cash, which moves
 * at the casino's machines and tables.
 */
export function usePoints() {
  const dispatch = useAppDispatch();
  const cardId = useAppSelector(({ user }) => hotelIdOf(user));
  const earnedToday = useAppSelector(({ user }) => user.customerdetails.POINTEARNTODAY);
  const isCasinoMember = useTierInfo('IsCasino');
  const total = useAppSelector(({ user }) => user.customerdetails.VP);

  // The callback must keep its identity between renders, or the focus effect would ask again after
  // each one. It changes with the card id or the casino flag, which asks anew for the new member.
  const renew = useCallback(() => {
    if (!isValidKrxId(cardId)) return;
    void GET_MEMBER_POINT_DETAILS(dispatchForThisSignIn(dispatch), cardId);
    if (isCasinoMember) void refreshEcash(dispatch, cardId);
  }, [cardId, isCasinoMember, dispatch]);
  useFocusEffect(renew);
  useRenewal(renew);

  return { cardId, earnedToday: figure(earnedToday), total: figure(total) };
}
