/*
 * Reads the member's ids and name from the store, always as strings: whatever is absent becomes
 * ''.
 */
import { useAppSelector } from '../../store/hooks';

/** The member as the cashless system knows them. */
export function useCashMember() {
  const cardId = useAppSelector(({ user }) => String(user.memberid ?? ''));
  const customerId = useAppSelector(({ user }) => String(user.customerdetails.customerID ?? ''));
  // The profile's name goes first; an empty one is kept, since ?? passes over only null and
  // undefined.
  const customerName = useAppSelector(({ user: { customerdetails } }) =>
    String(customerdetails.CUSTOMERPROFILE?.CustomerName ?? customerdetails.customerName ?? ''),
  );
  return { cardId, customerId, customerName };
}
