import { fetchInTime } from '../../utils/requests/fetchInTime';
import { askOnce } from '../../utils/waiting/askOnce';

/** Reads a document of the content service as it stands now, never from a cache. */
export const getCMS = <Data = unknown>(url: string): Promise<{ data: Data }> =>
  askOnce(url, async () => {
    const response = await fetchInTime(url, {
      headers: { 'Cache-Control': 'no-cache', Pragma: 'no-cache', Expires: '0' },
    });
    return { data: (await response.json()) as Data };
  });
