export type EncryptedStore = {
  getKeys(): string[];
  getText(key: string): string | undefined;
  set(key: string, text: string): boolean;
  clearAll(): void;
};

/**
 * A page can't hide a key from itself, so the browser's own storage, which only
 * this origin reads, stands in. What doesn't fit there lasts as long as the page.
 */
export function openEncryptedStore({ id }: { id: string; formerKey: string }): EncryptedStore {
  const prefix = `${id}/`;
  const overflow = new Map<string, string>();
  const listStored = () => Object.keys(localStorage).filter((key) => key.startsWith(prefix));
  return {
    getKeys: () => [...overflow.keys(), ...listStored().map((key) => key.slice(prefix.length))],
    getText: (key) => overflow.get(key) ?? localStorage.getItem(prefix + key) ?? undefined,
    set(key, text) {
      overflow.delete(key);
      try {
        localStorage.setItem(prefix + key, text);
        return true;
      } catch {
        localStorage.removeItem(prefix + key);
        overflow.set(key, text);
        return false;
      }
    },
    clearAll() {
      overflow.clear();
      for (const key of listStored()) localStorage.removeItem(key);
    },
  };
}
