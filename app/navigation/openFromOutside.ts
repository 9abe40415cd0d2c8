import { getCurrentScene, openAnotherScreen, openScreenWithPush } from '.';
import type { Opening, ScreenKey } from './screens';

/** A record's id: links and pushes carry it as a text. */
export const readId = (value: unknown) =>
  /^\d{1,15}$/.test(String(value)) ? Number(value) : undefined;

function isShown(screenId: ScreenKey, params: object) {
  const { name, params: shown = {} } = getCurrentScene() ?? {};
  const isSame = ([key, value]: [string, unknown]) => shown[key as keyof typeof shown] === value;
  return name === screenId && Object.entries(params).every(isSame);
}

/**
 * For pushes, alerts, links and shortcuts, which come while the user is busy with something else: the
 * screen lies over what is open, so that the way back leads there.
 */
export function openFromOutside<Key extends ScreenKey>(screenId: Key, ...opening: Opening<Key>) {
  const open = isShown(screenId, { ...opening[0] }) ? openScreenWithPush : openAnotherScreen;
  open(screenId, ...opening);
}

/** Opens the screen of the record that a message names, unless it names none. */
export function openRecord(screenId: ScreenKey, ids: Record<string, unknown>) {
  const params = Object.fromEntries(Object.entries(ids).map(([name, id]) => [name, readId(id)]));
  if (!Object.values(params).includes(undefined)) openFromOutside(screenId, params as never);
}
