import { useEffect, useState } from 'react';
import { useClosePage } from '../navigation/useClosePage';
import { useAppSelector } from '../store/hooks';

/**
 * Closes the page around a component once the guest has turned to points, or back to cash, on a page above it: its
 * prices are those of the other way to pay. The page beneath it asks for new ones.
 */
export function useClosedByPaymentSwitch() {
  const closePage = useClosePage();
  const isPaymentByVP = useAppSelector(({ home }) => home.isPaymentByVP);
  const [isPricedInPoints] = useState(isPaymentByVP);
  useEffect(() => {
    if (isPaymentByVP !== isPricedInPoints) closePage();
  }, [isPaymentByVP, isPricedInPoints, closePage]);
}
