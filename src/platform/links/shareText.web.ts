import type { SharedText } from './shareText.types';

/** Browsers without a share sheet open an e-mail with the same words. */
export async function shareText({ title, message, url }: SharedText) {
  if (!navigator.share) {
    const body = encodeURIComponent(`${message}\n${url}`);
    window.location.href = `mailto:?subject=${encodeURIComponent(title)}&body=${body}`;
    return;
  }
  try {
    await navigator.share({ title, text: message, url });
  } catch (error) {
    const isDismissed = error instanceof DOMException && error.name === 'AbortError';
    if (!isDismissed) throw error;
  }
}
