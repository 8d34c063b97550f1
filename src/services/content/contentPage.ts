import { listOf } from '../../utils/requests/plainValues';
import { getCMS } from './contentFetch';

/** A page of the content service. Each component stands in a list, of which the first one counts. */
export type ContentPage = { type?: string; components: Record<string, unknown> };

/** The whole address of a page or picture is the content base address with its path. */
export async function getContentPage(address: string): Promise<ContentPage> {
  const { data } = await getCMS<Partial<ContentPage> | null>(address);
  // JSON that is no page must not take the place of the one that is shown.
  if (!data?.components) throw new Error('The content service gave no page.');
  return { ...data, components: data.components };
}

export function firstComponent<Component extends object>({ components }: ContentPage, name: string) {
  const [first] = listOf(components[name]);
  return typeof first === 'object' && first !== null ? (first as Partial<Component>) : undefined;
}
