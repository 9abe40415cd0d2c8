import type { Screens } from './systemBack.types';

/** By then what a press has closed is gone. */
const SETTLING = 500;

/** From the lowest to the one on top. */
const open: (() => void)[] = [];
let screens: Screens | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
let isReturning = false;
/** The entries before the user's next move: what has just opened may not have one yet. */
let entries = 0;

const countSteps = () => open.length + (screens?.countSteps() ?? 0);
const countEntries = () => Number(history.state?.steps ?? 0);

/** A reload while something opens can give the page's first entry the steps of the next one. */
const isInApp = (steps: number) => (window.navigation?.currentEntry?.index ?? steps) >= steps;

/** The browser's history has an entry for each step back within the app. */
function adjustHistory() {
  timer = undefined;
  // It takes its time, and a second return would leave the app.
  if (isReturning) return;
  const wanted = countSteps();
  const surplus = countEntries() - wanted;
  isReturning = surplus > 0 && isInApp(surplus);
  if (isReturning) history.go(-surplus);
  else if (surplus > 0) history.replaceState({ steps: wanted }, '');
  while (countEntries() < wanted) history.pushState({ steps: countEntries() + 1 }, '');
  entries = wanted;
}

/** What has opened can be left at once. Else once for all that changes together. */
function adjustSoon() {
  const isOnlyOpening = timer === undefined && countSteps() > countEntries();
  if (isOnlyOpening) adjustHistory();
  else timer ??= setTimeout(adjustHistory);
}

function onHistoryMove() {
  const back = Math.min(entries, countSteps()) - countEntries();
  entries = countEntries();
  if (isReturning || back <= 0) {
    isReturning = false;
    return adjustSoon();
  }
  clearTimeout(timer);
  const closing = open.slice(-back).reverse();
  // Screens go at once, or stay where the user keeps what is unsaved.
  timer = setTimeout(adjustHistory, closing.length > 0 ? SETTLING : 0);
  for (const close of closing) close();
  for (let left = back - closing.length; left > 0; left--) screens?.goBack();
}

/** What has a window of its own takes the key before it gets here. */
function onKeyUp({ key, isComposing }: KeyboardEvent) {
  if (key === 'Escape' && !isComposing) open.at(-1)?.();
}

/** Tells when the user presses Escape or the browser's back button, which then does nothing else. */
export function onSystemBack(goBack: () => void): () => void {
  const close = () => goBack();
  open.push(close);
  adjustSoon();
  return () => {
    open.splice(open.indexOf(close), 1);
    adjustSoon();
  };
}

/** Has the browser's back button lead through the screens before it leaves the app. */
export function followScreens(followed: Screens): () => void {
  screens = followed;
  window.addEventListener('popstate', onHistoryMove);
  window.addEventListener('keyup', onKeyUp);
  const stopFollowing = followed.onChange(adjustSoon);
  adjustSoon();
  return () => {
    stopFollowing();
    window.removeEventListener('popstate', onHistoryMove);
    window.removeEventListener('keyup', onKeyUp);
    screens = undefined;
  };
}
