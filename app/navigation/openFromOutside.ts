import { getCurrentScene, openAnotherScreen, openScreenWithPush } from '.';
import type { ScreenKey } from './screens';

const RECORD_ID = /^(appointment|checkin|ehr|episode|event|patient|schedule)Id$/;

/** Links and pushes carry texts: a record's id becomes a number, and one that is none stays away. */
export function readParams(fields: Record<string, unknown>) {
  const params = Object.entries(fields).flatMap(([name, value]) => {
    if (!RECORD_ID.test(name)) return [[name, value]];
    return /^\d+$/.test(String(value)) ? [[name, Number(value)]] : [];
  });
  return Object.fromEntries(params);
}

/**
 * Opens the screen of the record that a message names, unless it names none. It lies over what is open:
 * going back to another record's screen would close a form above it, with all that was typed.
 */
export function openFromOutside(screenId: ScreenKey, fields: Record<string, unknown>) {
  const params = readParams(fields);
  if (Object.keys(params).length < Object.keys(fields).length) return;
  const open = getCurrentScene()?.name === screenId ? openScreenWithPush : openAnotherScreen;
  open(screenId, params as never);
}
