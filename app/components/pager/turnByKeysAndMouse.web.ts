import type { KeyboardEvent, PointerEvent } from 'react';

const DRAG_DISTANCE = 40;
const steps: Record<string, 1 | -1> = { ArrowLeft: -1, ArrowRight: 1 };
/** They have their own use for the arrow keys. */
const KEY_USERS = 'input, textarea, select, [contenteditable], [role=radio], [role=tab]';

/** For the view around a pager: the arrow keys turn its pages, and so does a drag with the mouse. */
export function turnByKeysAndMouse(turnBy: (step: 1 | -1) => void): object {
  function onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const step = steps[event.key];
    if (!step || event.defaultPrevented || (event.target as Element).closest(KEY_USERS)) return;
    event.preventDefault();
    // What has the focus leaves the screen with its page.
    event.currentTarget.focus({ preventScroll: true });
    turnBy(step);
  }

  function onPointerDown(start: PointerEvent) {
    if (start.pointerType !== 'mouse' || start.button !== 0) return;
    const drag = new AbortController();
    const { signal } = drag;

    function move({ clientX, clientY }: globalThis.PointerEvent) {
      const distance = clientX - start.clientX;
      const isSideways = Math.abs(distance) > Math.abs(clientY - start.clientY);
      if (!isSideways || Math.abs(distance) < DRAG_DISTANCE) return;
      drag.abort();
      // Over a text it selects that.
      if (getSelection()?.toString()) return;
      swallowNextClick();
      turnBy(distance < 0 ? 1 : -1);
    }

    window.addEventListener('pointermove', move, { signal });
    window.addEventListener('pointerup', () => drag.abort(), { signal });
    window.addEventListener('pointercancel', () => drag.abort(), { signal });
  }

  return { tabIndex: 0, dataSet: { innerRing: true }, onKeyDown, onPointerDown };
}

/** Letting go of the mouse isn't a press on what lies below it. */
function swallowNextClick() {
  const swallow = (event: Event) => event.stopPropagation();
  window.addEventListener('click', swallow, { capture: true, once: true });
  const stop = () => setTimeout(() => window.removeEventListener('click', swallow, true));
  window.addEventListener('pointerup', stop, { once: true });
}
