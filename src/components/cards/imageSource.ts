import type { ImageSourcePropType } from 'react-native';

/** Content names its pictures by address, screens also by registry picture. An empty address is no picture. */
export function imageSource(image: string | ImageSourcePropType | null | undefined) {
  if (typeof image === 'string') return image ? { uri: image } : undefined;
  return image ?? undefined;
}
