import * as Sharing from 'expo-sharing';
import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Opens the system's share sheet with a picture of a view; its background must not be transparent. */
export async function shareView(view: RefObject<View | null>, fileName: string, title: string) {
  const { captureRef } = await import('react-native-view-shot');
  const file = await captureRef(view, { format: 'png', result: 'tmpfile', fileName });
  await Sharing.shareAsync(file.startsWith('file:') ? file : `file://${file}`, {
    mimeType: 'image/png',
    dialogTitle: title,
  });
}
