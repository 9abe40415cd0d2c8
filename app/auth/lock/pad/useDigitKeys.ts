import type { DigitKeys } from './digitKeys';

/** Phones have no keys beside those of the pad. */
export function useDigitKeys(_keys: DigitKeys): void {}
