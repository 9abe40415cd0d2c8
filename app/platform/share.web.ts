import { copyText } from './clipboard';

/**
 * Offers a text to other programs, or copies it where the browser can't; rejects when neither works. Tells
 * whether it was copied.
 */
export async function shareText(text: string, title?: string): Promise<boolean> {
  if (!navigator.share) {
    await copyText(text);
    return true;
  }
  try {
    await navigator.share({ text, title });
  } catch (error) {
    const isClosedByUser = error instanceof DOMException && error.name === 'AbortError';
    if (!isClosedByUser) throw error;
  }
  return false;
}
