import { copyText } from './clipboard';

/** Offers a text to other programs, or copies it where the browser can't; rejects when neither works. */
export async function shareText(text: string, title?: string): Promise<void> {
  if (!navigator.share) return copyText(text);
  try {
    await navigator.share({ text, title });
  } catch (error) {
    const isClosedByUser = error instanceof DOMException && error.name === 'AbortError';
    if (!isClosedByUser) throw error;
  }
}
