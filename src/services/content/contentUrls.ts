import { AppConfig } from '../../config/appConfig';
import { getCMS } from './contentFetch';

/** An address that the operator may change without a new version of the app. */
export type ContentUrlEntry = { ApiListName: string; ApiListUrl: string };

export const GetOldCMS = () => getCMS<ContentUrlEntry[]>(AppConfig.link.APILISTURL);

/** The entries with the given names, in the order of the names; "" when there is none or no list. */
export async function GetContentUrl(...names: string[]): Promise<ContentUrlEntry[] | ''> {
  try {
    const { data } = await GetOldCMS();
    const found = names.flatMap((name) => data.filter((entry) => entry.ApiListName === name));
    return found.length ? found : '';
  } catch {
    return '';
  }
}

/** The address under a name, or the configured one when the list lacks it. */
export async function contentAddress(name: string, configured: string) {
  const entries = await GetContentUrl(name);
  return entries ? entries[0].ApiListUrl : configured;
}
