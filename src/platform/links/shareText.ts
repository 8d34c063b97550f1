import { Platform, Share } from 'react-native';
import type { SharedText } from './shareText.types';

/** Opens the system's share sheet. iOS adds the address itself; Android takes the message only. */
export async function shareText({ title, message, url }: SharedText) {
  await Share.share(
    { title, message: Platform.OS === 'android' ? `${message} ${url}` : message, url },
    { dialogTitle: title },
  );
}
