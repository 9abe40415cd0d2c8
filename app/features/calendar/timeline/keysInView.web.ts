import { HOUR_WIDTH } from './calendarTheme';

/**
 * The grid keeps the pages beside the one in view, and each of its own surfaces can be focused: the Tab key
 * passes over all that can't be seen.
 */
export function keepKeysInView(area: HTMLElement, signal: AbortSignal) {
  function isOutOfView(control: HTMLElement) {
    const { left, right } = area.getBoundingClientRect();
    const box = control.getBoundingClientRect();
    const centre = (box.left + box.right) / 2;
    return (
      box.height === 0 || control.textContent === '' || centre < left + HOUR_WIDTH || centre > right
    );
  }

  function onKeyDown({ key }: KeyboardEvent) {
    if (key !== 'Tab') return;
    const controls = [...area.querySelectorAll<HTMLElement>('[tabindex="0"]')].filter(isOutOfView);
    for (const control of controls) control.tabIndex = -1;
    // The browser moves the focus before any timer.
    setTimeout(() => {
      for (const control of controls) control.tabIndex = 0;
    });
  }

  document.addEventListener('keydown', onKeyDown, { capture: true, signal });
}
