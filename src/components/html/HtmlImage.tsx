import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import { openExternalApp } from '../../platform/links/openExternalApp';

interface HtmlImageProps {
  src: string;
  alt: string;
  href?: string;
}

/** A picture of a server's page: as large as it is, but never wider than the text. */
export function HtmlImage({ src, alt, href }: HtmlImageProps) {
  const [size, setSize] = useState<{ width: number; height: number }>();

  useEffect(() => {
    let isStillWanted = true;
    Image.getSize(
      src,
      (width, height) => isStillWanted && setSize({ width, height }),
      // A picture that cannot be loaded takes no room.
      () => isStillWanted && setSize(undefined),
    );
    return () => {
      isStillWanted = false;
    };
  }, [src]);

  if (!size?.width || !size.height) return null;
  const image = (
    <Image
      source={{ uri: src }}
      alt={alt}
      style={[styles.image, { width: size.width, aspectRatio: size.width / size.height }]}
    />
  );
  if (!href) return image;
  return (
    <Pressable role="link" aria-label={alt} onPress={() => openExternalApp('Link', href)}>
      {image}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  image: { maxWidth: '100%', alignSelf: 'center' },
});
