import { Linking } from 'react-native';
import { pageAddress } from './pageAddress';

/** The address, when it is of a kind that may be opened: a web page, a telephone number or an e-mail address. */
export function toSafeLink(address: string | undefined): string | undefined {
  const trimmed = address?.trim();
  return trimmed && /^(https?:\/\/|tel:|mailto:)./i.test(trimmed) ? trimmed : undefined;
}

/** Opens an address outside the app. The label names it for the reader of the call; nothing shows it. */
export async function openExternalApp(_label: string, address: string | undefined) {
  const link = toSafeLink(address);
  if (!link) return;
  try {
    await Linking.openURL(pageAddress(link));
  } catch {
    // Nothing on the device opens it.
  }
}
