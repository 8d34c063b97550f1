import { useEffect, useState } from 'react';
import { openWalletSession } from '../../../services/wallet/walletSession';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

/** The keys of the member's codes. Whoever comes before the wallet session has brought them has it opened. */
export function useWalletKeys() {
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const userkey = useAppSelector(({ user }) => user.customerdetails.userkey);
  const secretkey = useAppSelector(({ user }) => user.customerdetails.secretkey);
  const [hasFailed, setHasFailed] = useState(false);
  const isReady = !!userkey && !!secretkey;

  const fetchKeys = async () => {
    const isCurrent = begin();
    setHasFailed(false);
    const answer = await openWalletSession(dispatch).catch(() => undefined);
    if (isCurrent() && !answer?.item?.secretKey) setHasFailed(true);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    if (!isReady) void fetchKeys();
  }, []);

  return { keys: isReady ? { userkey, secretkey } : undefined, hasFailed: hasFailed && !isReady, fetchKeys };
}
