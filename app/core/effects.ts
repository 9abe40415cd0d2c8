import { type EffectCallback, useEffect } from 'react';

/** Runs once, when the view is built; what it returns runs when the view goes. */
export function useOnMount(effect: EffectCallback) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: that is its purpose
  useEffect(effect, []);
}

/**
 * Runs when the view is built and after each change of `value`, whatever else the effect reads: once for
 * each failure, once as soon as something has loaded. What has to follow all that it reads is `useEffect`.
 */
export function useOnChange(value: unknown, effect: EffectCallback) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: that is its purpose
  useEffect(effect, [value]);
}
