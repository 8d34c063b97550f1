import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { openExternalApp } from '../../platform/links/openExternalApp';

interface HtmlImageProps {
  src: string;
  alt: string;
  href?: string;
}

/** A picture of a server's page: as large as it is, but never wider than the text. */
export function HtmlImage({ src, alt, href }: HtmlImageProps) {
  const [size, setSize] = useState<{ width: number; height: number }>();
  const [room, setRoom] = useState(0);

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

  // With `maxWidth` and `aspectRatio` phones would keep the height of the full width.
  const scale = size?.width ? Math.min(1, room / size.width) : 0;
  const image = size && scale > 0 && (
    <Image
      source={{ uri: src }}
      // An empty one would be read as a picture without a name.
      alt={alt || undefined}
      style={{ width: scale * size.width, height: scale * size.height }}
    />
  );
  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)} style={styles.line}>
      {image && href ? (
        <Pressable role="link" aria-label={alt} onPress={() => openExternalApp('Link', href)}>
          {image}
        </Pressable>
      ) : (
        image
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { alignSelf: 'stretch', alignItems: 'center', marginVertical: 8 },
});
