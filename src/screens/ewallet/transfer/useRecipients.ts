import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { readContacts } from '../../../platform/device/contacts';
import { type EwalletResponse, ewalletErrorText, isDelivered } from '../../../services/wallet/client';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { type EwalletUser, GetFriend, GetRecentTransferUser } from '../api';
import { numbersOf, usersNamed } from './recipients';

/** Shorter texts are names. */
const MIN_NUMBER = 8;

/** Whom the member may want to send money: contacts with a wallet, and whoever was sent some last. */
export function useRecipients() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const showFailure = useFailureAlert();
  const beginList = useLatestOnly();
  const beginRecent = useLatestOnly();
  const [users, setUsers] = useState<EwalletUser[]>();
  const [recent, setRecent] = useState<EwalletUser>();
  const [isLoading, setIsLoading] = useState(false);
  const [askedFor, setAskedFor] = useState('');
  const [searchText, setSearchText] = useState('');
  /** Only users with this in their name are shown. A new list begins without it. */
  const [namePart, setNamePart] = useState('');
  /** The search button was pressed for a text that the wallet isn't asked about. */
  const [isNameSought, setIsNameSought] = useState(false);

  async function ask(
    call: Promise<EwalletResponse<EwalletUser>>,
    isCurrent: () => boolean,
    keep: (answer: EwalletResponse<EwalletUser>) => void,
  ) {
    try {
      const answer = await call;
      if (!isCurrent()) return;
      if (answer.error) showAlert(ewalletErrorText(answer.error));
      else if (isDelivered(answer)) keep(answer);
      else showFailure(answer, { header: t('auth.oops_text') });
    } catch (failure) {
      if (isCurrent()) showFailure(failure, { header: t('auth.oops_text') });
    }
  }

  async function findByNumbers(numbers: string) {
    const isCurrent = beginList();
    setIsLoading(true);
    setAskedFor(numbers);
    await ask(GetFriend(numbers), isCurrent, ({ items = [] }) => {
      setUsers(items);
      setNamePart('');
    });
    if (isCurrent()) setIsLoading(false);
  }

  async function findContacts() {
    const isCurrent = beginList();
    const rationale = { title: t('ewallet.contacts_title'), message: t('ewallet.contacts_reason') };
    const numbers = numbersOf(await readContacts(rationale).catch(() => []));
    if (numbers && isCurrent()) await findByNumbers(numbers);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    void findContacts();
    void ask(GetRecentTransferUser(), beginRecent(), ({ item }) => setRecent(item));
  }, []);

  const shown = users && usersNamed(users, namePart);
  /** There is no list, not even one from before. */
  const hasFailed = !!askedFor && !isLoading && !users;
  // A number that is still being typed is nobody's name.
  const isSettled = namePart ? isNameSought || !/\d/.test(namePart) : !!users;

  return {
    recent,
    isLoading,
    hasFailed,
    retry: () => findByNumbers(askedFor),
    /** Undefined until a list has come. */
    shown,
    isNobody: isSettled && !hasFailed && !shown?.length,
    searchText,
    search: (text: string) => {
      setSearchText(text);
      setNamePart(text);
      setIsNameSought(false);
    },
    findByNumber: () => {
      if (searchText.length >= MIN_NUMBER) void findByNumbers(searchText);
      else setIsNameSought(true);
    },
  };
}
