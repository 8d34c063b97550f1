import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useReturnToForeground } from '../../../platform/device/useReturnToForeground';
import { GET_MEMBER_POINT_DETAILS } from '../../../services/account/memberDetails';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { parseFloatString } from '../../../utils/text/numbers';
import { isValidKrxId } from '../../../utils/text/validation';
import { dispatchForThisSignIn } from '../../../utils/waiting/currentSignIn';

const figure = (value: unknown) => (value && Number(value) ? parseFloatString(String(value)) : '0.00');

/** The member's points, today's among them, which are asked for whenever the profile comes to the front. */
export function usePoints() {
  const dispatch = useAppDispatch();
  const cardId = useAppSelector(({ user }) => user.customerdetails.customerID);
  const earnedToday = useAppSelector(({ user }) => user.customerdetails.POINTEARNTODAY);
  const total = useAppSelector(({ user }) => user.customerdetails.VP);

  const renew = useCallback(() => {
    if (isValidKrxId(cardId)) void GET_MEMBER_POINT_DETAILS(dispatchForThisSignIn(dispatch), cardId);
  }, [cardId, dispatch]);
  useFocusEffect(renew);
  useReturnToForeground(renew);

  return { cardId, earnedToday: figure(earnedToday), total: figure(total) };
}
