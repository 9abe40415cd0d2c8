/**
 * Shared by the phone's and the browser's useDigitKeys, so that both take the same callbacks.
 */
export interface DigitKeys {
  onDigit: (digit: string) => void;
  onDelete: () => void;
}
