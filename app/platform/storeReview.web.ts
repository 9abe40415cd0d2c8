/**
 * Opens the store page in a new tab, without waiting for it.
 */
export async function rateInStore(storePage: string): Promise<void> {
  window.open(storePage, '_blank', 'noopener');
}
