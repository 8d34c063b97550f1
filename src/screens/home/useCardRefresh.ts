import { useEffect } from 'react';
import { retrieveMemberInfoAndCache } from '../../services/account/session';
import { useRenewal } from '../../services/renewal';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { isTrue } from '../../utils/isTrue';

/** Fetches the details of a linked card as long as they are missing. */
export function useCardRefresh() {
  const dispatch = useAppDispatch();
  const hasCard = useAppSelector(({ user }) => isTrue(user.profile?.linkedKRX));
  const cardTypeCode = useAppSelector(({ user }) => user.customerdetails.REPORT?.CustomerTypeCode);

  const refresh = () => {
    if (hasCard && !cardTypeCode) retrieveMemberInfoAndCache(dispatch).catch(() => undefined);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another card is a reason to ask again
  useEffect(refresh, [hasCard]);
  useRenewal(refresh);
}
