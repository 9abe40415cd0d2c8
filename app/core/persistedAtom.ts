import { atom, getDefaultStore, type SetStateAction } from 'jotai';

import { keyValue } from '@/platform/keyValue';

const isSameKind = <Value>(stored: unknown, value: Value): stored is Value =>
  stored !== null && typeof stored === typeof value;

/**
 * A setting that survives restarts. It holds the initial value until the device has answered, which
 * `load` waits for; what is written meanwhile wins over the stored value.
 */
export function persistedAtom<Value>(key: string, initialValue: Value) {
  const store = getDefaultStore();
  const valueAtom = atom(initialValue);
  let isWritten = false;

  async function readStored() {
    try {
      const text = await keyValue.getItem(key);
      const stored = JSON.parse(text ?? 'null');
      if (isSameKind(stored, initialValue) && !isWritten) store.set(valueAtom, stored);
    } catch {
      // An unreadable setting counts as never set.
    }
  }
  const reading = readStored();

  const settingAtom = atom(
    (get) => get(valueAtom),
    (get, set, update: SetStateAction<Value>) => {
      const value =
        typeof update === 'function'
          ? (update as (previous: Value) => Value)(get(valueAtom))
          : update;
      isWritten = true;
      set(valueAtom, value);
      keyValue.setItem(key, JSON.stringify(value)).catch(() => undefined);
    },
  );

  /** Takes the value at once and waits until the device has kept it; one that it can't keep is taken back. */
  async function save(value: Value) {
    const previous = store.get(valueAtom);
    isWritten = true;
    store.set(valueAtom, value);
    try {
      await keyValue.setItem(key, JSON.stringify(value));
    } catch (failure) {
      store.set(valueAtom, previous);
      throw failure;
    }
  }

  async function load(): Promise<Value> {
    await reading;
    return store.get(valueAtom);
  }
  return { atom: settingAtom, load, save };
}
