import { type Action, addListener, initial, setItems } from 'expo-quick-actions';

/** An entry of the menu on the app's icon. */
type Shortcut = { id: string; title: string };

/** Runs the callback of each pressed entry, the one that opened the app included. */
export function registerShortcuts(callbacks: Record<string, () => void>): () => void {
  const run = ({ id }: Action) => callbacks[id]?.();
  if (initial) run(initial);
  const subscription = addListener(run);
  return () => subscription.remove();
}

export const installShortcuts = (items: Shortcut[]): Promise<void> => setItems(items);
