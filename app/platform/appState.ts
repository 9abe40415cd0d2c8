import { AppState } from 'react-native';

export type AppStateName = 'active' | 'background' | 'inactive';

/** Tells each new state; the returned function stops that. */
export function onAppStateChange(listener: (state: AppStateName) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active' || state === 'background' || state === 'inactive') listener(state);
  });
  return () => subscription.remove();
}
