import { getDefaultStore, useAtomValue } from 'jotai';

import { doctorAtom } from '@/core/forgetting';

/** Kept outside the rows, since the list draws other events with the same row. */
const busyRowsAtom = doctorAtom<ReadonlySet<string>>(new Set<string>());
const store = getDefaultStore();

export const setRowBusy = (row: string, isBusy: boolean) =>
  store.set(busyRowsAtom, (rows) => {
    const changed = new Set(rows);
    if (isBusy) changed.add(row);
    else changed.delete(row);
    return changed;
  });

export const isRowBusy = (row: string) => store.get(busyRowsAtom).has(row);

export const useIsRowBusy = (row: string) => useAtomValue(busyRowsAtom).has(row);

/** Marks the row while the action runs; a second press meanwhile does nothing. */
export async function runOnRow(row: string, action: () => Promise<unknown>) {
  if (isRowBusy(row)) return;
  setRowBusy(row, true);
  try {
    await action();
  } finally {
    setRowBusy(row, false);
  }
}
