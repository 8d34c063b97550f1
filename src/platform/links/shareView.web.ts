/*
 * Turns a view into a PNG file and hands it to the browser's share sheet, or downloads it where
 * files can't be shared. A share that is dismissed counts as done; other failures reach the
 * caller.
 */
import type { RefObject } from 'react';
import type { View } from 'react-native';

function download(picture: File) {
  const address = URL.createObjectURL(picture);
  Object.assign(document.createElement('a'), { href: address, download: picture.name }).click();
  // The click only starts the download, so the address stays valid for a minute before it is
  // released.
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
}

/** Shares a picture of a view; browsers that share no files save it. */
export async function shareView(view: RefObject<View | null>, fileName: string, title: string) {
  const { captureRef } = await import('react-native-view-shot');
  const data = await (await fetch(await captureRef(view, { format: 'png', result: 'data-uri' }))).blob();
  const picture = new File([data], `${fileName}.png`, { type: 'image/png' });
  if (!navigator.canShare?.({ files: [picture] })) return download(picture);
  try {
    await navigator.share({ files: [picture], title });
  } catch (error) {
    const isDismissed = error instanceof DOMException && error.name === 'AbortError';
    if (!isDismissed) throw error;
  }
}
