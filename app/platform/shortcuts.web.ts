/** An entry of the menu on the app's icon. */
type Shortcut = { id: string; title: string };

/** Pages have no icon with a menu. */
export function registerShortcuts(_callbacks: Record<string, () => void>): () => void {
  return () => undefined;
}

export async function installShortcuts(_items: Shortcut[]): Promise<void> {}
