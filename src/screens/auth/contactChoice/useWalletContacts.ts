import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { systemAlert } from '../../../platform/systemAlert';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { useLatestOnly } from '../../../utils/latestOnly';
import { ewalletErrorText, openWalletSession } from '../../ewallet/api';

export type Contacts = { email: string; mobile: string };

export const NO_CONTACTS: Contacts = { email: '', mobile: '' };

/** The wallet keeps numbers without their country code. An absent number stays absent. */
export const withCountryCode = (phoneNumber?: string) => (phoneNumber ? `60${phoneNumber}` : '');

/** The contacts of the member's wallet account, fetched once when they are wanted. */
export function useWalletContacts(isWanted: boolean) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const hasMember = useAppSelector(({ user }) => !!user.memberid);
  const [contacts, setContacts] = useState(NO_CONTACTS);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    async function load() {
      const isCurrent = begin();
      const answer = await openWalletSession(dispatch);
      if (!isCurrent()) return;
      if (answer.error) return systemAlert('', ewalletErrorText(answer.error));
      const { email = '', phoneNumber } = answer.item?.user ?? {};
      setContacts({ email, mobile: withCountryCode(phoneNumber) });
    }
    if (isWanted && hasMember) load().catch(() => systemAlert(t('auth.oops_text'), t('auth.went_wrong')));
  }, []);
  return contacts;
}
