/*
 * Gets Android's permission for the contacts in a fixed order: one already granted ends the
 * matter, otherwise the app's own explanation is waited for before the system asks. A stored flag
 * keeps that explanation from coming back.
 */
import { PermissionsAndroid } from 'react-native';
import i18n from '../../i18n/i18n';
import { getItem, setItem } from '../storage/plainStorage';
import { systemAlert } from '../systemAlert';

type Rationale = { title: string; message: string };

const { READ_CONTACTS } = PermissionsAndroid.PERMISSIONS;

/** Android itself gives the reason only to those who have refused once: it must be known before the first answer. */
async function explainOnce({ title, message }: Rationale) {
  // A failed read counts as not yet explained: rather told twice than never.
  if (await getItem('contactsExplained').catch(() => null)) return;
  await new Promise<void>((onPress) =>
    systemAlert(title, message, [{ text: i18n.t('ok_text'), onPress: () => onPress() }]),
  );
  // Written only after the press. A failed write is swallowed, so the question still follows.
  await setItem('contactsExplained', 'true').catch(() => undefined);
}

export async function mayReadContacts(rationale: Rationale) {
  if (await PermissionsAndroid.check(READ_CONTACTS)) return true;
  await explainOnce(rationale);
  const buttonPositive = i18n.t('ok_text');
  const answer = await PermissionsAndroid.request(READ_CONTACTS, { ...rationale, buttonPositive });
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}
