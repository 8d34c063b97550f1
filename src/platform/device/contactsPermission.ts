import { requestPermissionsAsync } from 'expo-contacts/legacy';

/** iOS tells what for from the app's package; Android has a file of its own. */
export const mayReadContacts = async (_rationale: { title: string; message: string }) =>
  (await requestPermissionsAsync()).granted;
