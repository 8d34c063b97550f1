import type { RefObject } from 'react';
import type { View } from 'react-native';
import { shareView } from '../platform/links/shareView';

/** Shares a picture of a receipt. A share sheet that is closed or doesn't open takes nothing from the page. */
export const shareReceipt = (receipt: RefObject<View | null>) =>
  void shareView(receipt, 'KVLTransactionReceipt', 'Transaction History').catch(() => undefined);
