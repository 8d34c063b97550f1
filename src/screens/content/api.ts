import { getCMS } from '../../services/contentFetch';

/** A page of the content service. Each component stands in a list, of which the first one counts. */
export type ContentPage = { type?: string; components?: Record<string, unknown> };

/** The whole address of a page or picture is the content base address with its path. */
export const getContentPage = async (address: string) => (await getCMS<ContentPage | null>(address)).data;

export function firstComponent<Component extends object>(page: ContentPage | null, name: string) {
  const list = page?.components?.[name];
  const first: unknown = Array.isArray(list) ? list[0] : undefined;
  return typeof first === 'object' && first !== null ? (first as Partial<Component>) : undefined;
}
