import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { parseFloatString } from '../../../utils/text/numbers';
import { isValidKrxId } from '../../../utils/text/validation';
import { dispatchForThisSignIn } from '../../../utils/waiting/currentSignIn';
import { GET_MEMBER_POINT_DETAILS } from '../../auth/api';

const figure = (value: unknown) => (value && Number(value) ? parseFloatString(String(value)) : '0.00');

/** The member's points, today's among them, which are asked for anew. */
export function usePoints() {
  const dispatch = useAppDispatch();
  const cardId = useAppSelector(({ user }) => user.customerdetails.customerID);
  const earnedToday = useAppSelector(({ user }) => user.customerdetails.POINTEARNTODAY);
  const total = useAppSelector(({ user }) => user.customerdetails.VP);

  useEffect(() => {
    if (isValidKrxId(cardId)) void GET_MEMBER_POINT_DETAILS(dispatchForThisSignIn(dispatch), cardId);
  }, [cardId, dispatch]);

  return { cardId, earnedToday: figure(earnedToday), total: figure(total) };
}
