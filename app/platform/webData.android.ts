import { requireNativeModule } from 'expo';

/** Of `modules/web-data/`. */
interface WebData {
  setCookies: (url: string, cookies: readonly string[]) => Promise<void>;
  empty: () => Promise<void>;
}

const native = () => requireNativeModule<WebData>('WebData');

let openPages = 0;
let last = Promise.resolve();

/** One after the other: a page that closes must not take the cookies of the next. */
function inTurn(step: () => Promise<void>) {
  // Without the system's web views there is nothing to do.
  last = last.then(step).catch(() => undefined);
  return last;
}

/** Signs a page in before it loads. */
export function openWebData(url: string, cookies: readonly string[]): Promise<void> {
  const { setCookies } = native();
  openPages += 1;
  return inTurn(() => setCookies(url, cookies));
}

/** All pages share one store: a call that ends leaves a recording that goes on what it has. */
export function closeWebData(): void {
  openPages -= 1;
  if (openPages === 0) emptyWebData();
}

export function emptyWebData(): void {
  const { empty } = native();
  void inTurn(empty);
}
