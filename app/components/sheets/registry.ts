import type { ComponentType } from 'react';

import type { PayloadOf, SheetId } from './ids';

export interface SheetProps<Id extends SheetId = SheetId> {
  sheetId: Id;
  /** What the sheet was shown with, if anything. */
  payload?: PayloadOf<Id>;
}

/** Each sheet knows its own payload; the registry never reads one. */
export type SheetComponent = ComponentType<SheetProps<never>>;

export type SheetTable = { [Id in SheetId]?: () => Promise<ComponentType<SheetProps<Id>>> };

const loaders = new Map<SheetId, () => Promise<SheetComponent>>();
const loaded = new Map<SheetId, SheetComponent>();

/**
 * Tells where the components of sheets are, a line for each:
 * `[SHEETS_IDS.BLOCK]: async () => (await import('./BlockSheet')).BlockSheet`
 */
export function registerSheets(table: SheetTable) {
  for (const [id, load] of Object.entries(table))
    loaders.set(id as SheetId, load as () => Promise<SheetComponent>);
}

/** At hand without waiting once it has been loaded; nothing for an id without a component. */
export function getSheet(id: SheetId): SheetComponent | undefined | Promise<SheetComponent> {
  return loaded.get(id) ?? loadSheet(id);
}

function loadSheet(id: SheetId) {
  return loaders
    .get(id)?.()
    .then((component) => {
      loaded.set(id, component);
      return component;
    });
}

/** One after the other, so that they take no time from what the user does. */
export async function loadAllSheets() {
  for (const id of loaders.keys()) {
    if (!loaded.has(id)) await loadSheet(id);
  }
}
