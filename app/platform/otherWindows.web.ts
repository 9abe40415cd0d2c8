// A page's first lock takes a browser long. This makes it ready while the app is still being read.
navigator.locks?.query().catch(() => undefined);

/** Lets the app's windows, which share their storage, do the named work one after the other. */
export async function oneWindowAtATime<Result>(name: string, work: () => Promise<Result>) {
  // Browsers offer locks to safe origins only.
  return navigator.locks ? navigator.locks.request(name, work) : work();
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
