/*
 * Reads one flag from the member's tier record, which may be absent before a profile has loaded.
 */
import { useAppSelector } from '../../../store/hooks';
import { isTrue } from '../../../utils/isTrue';

export const useTierInfo = (field: 'IsCasino' | 'IsFpxAllowed') =>
  useAppSelector(({ user }) =>
    isTrue((user.customerdetails.CUSTOMERPROFILE?.TIERINFO as Record<string, unknown> | undefined)?.[field]),
  );
