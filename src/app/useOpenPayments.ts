import { useEffect } from 'react';
import { tellOpenPayments } from '../services/payments/payOnce';
import { useAppSelector } from '../store/hooks';

/** Who comes back hears of payments whose end they missed, before they pay the same again. */
export function useOpenPayments() {
  const memberId = useAppSelector(({ user }) => (user.loggedIn ? user.memberid : null));
  useEffect(() => {
    if (memberId) void tellOpenPayments();
  }, [memberId]);
}
