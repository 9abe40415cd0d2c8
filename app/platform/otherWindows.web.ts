// A page's first lock takes a browser long. This makes it ready while the app is still being read.
navigator.locks?.query().catch(() => undefined);

/** Lets the app's windows, which share their storage, do the named work one after the other. */
export async function oneWindowAtATime<Result>(name: string, work: () => Promise<Result>) {
  // Browsers offer locks to safe origins only.
  if (!navigator.locks) return work();
  return navigator.locks.request(name, async () => {
    await untilStorageArrived();
    try {
      return await work();
    } finally {
      await markStorage();
    }
  });
}

/**
 * What one window stores reaches the others a moment later than its lock, so that the next would spend a
 * refresh token that is spent already. Each turn ends with a number, which is stored last and also
 * stands in the name of a further lock: those the next window sees at once.
 */
const TURNS = 'turns';
const ARRIVAL_TIME = 3000;

const countTurns = () => Number(localStorage.getItem(TURNS));
const pause = (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time));

async function untilStorageArrived() {
  const { held = [] } = await navigator.locks.query();
  const turns = held.map(({ name = '' }) => Number(name.split(`${TURNS} `)[1] ?? 0));
  const latest = Math.max(0, ...turns);
  const end = Date.now() + ARRIVAL_TIME;
  while (countTurns() < latest && Date.now() < end) await pause(10);
}

function markStorage() {
  const turn = countTurns() + 1;
  localStorage.setItem(TURNS, String(turn));
  return new Promise<void>((resolve) => {
    // Shared: a window that ends other work at the same time may have come to the same number.
    void navigator.locks.request(`${TURNS} ${turn}`, { mode: 'shared' }, () => {
      resolve();
      return pause(ARRIVAL_TIME);
    });
  });
}

/** Tells each new text that another window gives an encrypted store, and the one before. */
export function onChangeElsewhere(
  store: string,
  key: string,
  listener: (text: string | undefined, before: string | undefined) => void,
) {
  const onStorage = (event: StorageEvent) => {
    if (event.key !== `${store}/${key}`) return;
    listener(event.newValue ?? undefined, event.oldValue ?? undefined);
  };
  window.addEventListener('storage', onStorage);
  return () => window.removeEventListener('storage', onStorage);
}

/** Tells each text that another window changes in an encrypted store, with its key. */
export function onAnyChangeElsewhere(
  store: string,
  listener: (key: string, text?: string) => void,
) {
  window.addEventListener('storage', ({ key, newValue }) => {
    if (key?.startsWith(`${store}/`)) listener(key.slice(store.length + 1), newValue ?? undefined);
  });
}

// One for all: a second channel of this window would hear the first.
const channel = new BroadcastChannel('practice');

export const tellOtherWindows = (text: string) => channel.postMessage(text);

/** Hears what other windows tell. */
export function onToldElsewhere(listener: (text: string) => void) {
  const onMessage = ({ data }: MessageEvent) => listener(data);
  channel.addEventListener('message', onMessage);
  return () => channel.removeEventListener('message', onMessage);
}

export const startWindowAnew = () => window.location.reload();
