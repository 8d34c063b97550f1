import { Linking } from 'react-native';
import { pageAddress } from './pageAddress';

/** The address, when it is of a kind that may be opened: a web page, a telephone number or an e-mail address. */
export function toSafeLink(address: string | undefined): string | undefined {
  const trimmed = address?.trim();
  return trimmed && /^(https?:\/\/|tel:|mailto:)./i.test(trimmed) ? trimmed : undefined;
}

/** Opens an address outside the app. False: it may not be opened, or nothing on the device opens it. */
export async function openLink(address: string | undefined): Promise<boolean> {
  const link = toSafeLink(address);
  if (!link) return false;
  try {
    await Linking.openURL(pageAddress(link));
    return true;
  } catch {
    return false;
  }
}
