import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** What the phone's own bar or buttons cover at the foot of a page that has no tab bar. */
export const useBottomInset = () => useContext(SafeAreaInsetsContext)?.bottom ?? 0;
