import { useEffect, useState } from 'react';
import { systemAlert } from '../../../platform/systemAlert';
import { showFailureDialog } from '../../../services/failureDialog';
import { ewalletErrorText } from '../../../services/wallet/client';
import { openWalletSession } from '../../../services/wallet/walletSession';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

export type Contacts = { email: string; mobile: string };

export const NO_CONTACTS: Contacts = { email: '', mobile: '' };

/** The wallet keeps numbers without their country code. An absent number stays absent. */
export const withCountryCode = (phoneNumber?: string) => (phoneNumber ? `60${phoneNumber}` : '');

/** The contacts of the member's wallet account, fetched once when they are wanted; undefined until then. */
export function useWalletContacts(isWanted: boolean) {
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const hasMember = useAppSelector(({ user }) => !!user.memberid);
  const isAsked = isWanted && hasMember;
  const [contacts, setContacts] = useState<Contacts | undefined>(isAsked ? undefined : NO_CONTACTS);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    const isCurrent = begin();
    async function load() {
      const answer = await openWalletSession(dispatch);
      if (!isCurrent()) return;
      const { email = '', phoneNumber } = answer.item?.user ?? {};
      setContacts({ email, mobile: withCountryCode(phoneNumber) });
      if (answer.error) systemAlert('', ewalletErrorText(answer.error));
    }
    if (!isAsked) return;
    load().catch(() => {
      if (!isCurrent()) return;
      setContacts(NO_CONTACTS);
      showFailureDialog();
    });
  }, []);
  return contacts;
}
