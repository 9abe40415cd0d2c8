const PAUSE = 30;
/** By then the user has found another way to go on. */
const MOST_TRIES = 30;

/**
 * Browsers only: moves the focus into a window that is just opening. Until that has opened, the
 * window below would take the focus back.
 */
export function focusInWindow(find: () => HTMLElement | null | undefined, tries = MOST_TRIES) {
  const element = find();
  if (!element) return;
  const active = document.querySelector('[aria-modal][role=dialog]');
  if (!active || active.contains(element)) element.focus({ preventScroll: true });
  if (document.activeElement === element || tries === 0) return;
  setTimeout(focusInWindow, PAUSE, find, tries - 1);
}
