import { PermissionsAndroid } from 'react-native';

export async function mayReadContacts(rationale: { title: string; message: string }) {
  const { READ_CONTACTS } = PermissionsAndroid.PERMISSIONS;
  const answer = await PermissionsAndroid.request(READ_CONTACTS, { ...rationale, buttonPositive: 'OK' });
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}
