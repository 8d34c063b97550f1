import { useEffect, useRef } from 'react';
import { retrieveMemberInfoAndCache } from '../../services/account/session';
import { useRenewal } from '../../services/renewal';
import { useAppDispatch, useAppSelector } from '../../store/hooks';

/** Fetches the details of a linked card when the sign-in brought none, and again until it has worked. */
export function useCardRefresh() {
  const dispatch = useAppDispatch();
  const hasCard = useAppSelector(({ user }) => Boolean(user.profile?.linkedKRX));
  const cardTypeCode = useAppSelector(({ user }) => user.customerdetails.REPORT?.CustomerTypeCode);
  const isPending = useRef(false);

  const refresh = () => {
    isPending.current = true;
    retrieveMemberInfoAndCache(dispatch).then(
      () => {
        isPending.current = false;
      },
      () => undefined,
    );
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another card is a reason to ask again
  useEffect(() => {
    if (hasCard && !cardTypeCode) refresh();
  }, [hasCard]);

  useRenewal(() => {
    if (isPending.current) refresh();
  });
}
