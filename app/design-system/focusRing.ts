import { palette } from './palette';

const STYLE_ID = 'focus-ring';

/** A ring around what the keyboard has reached; a pointer or a finger never brings it up. */
export function installFocusRing() {
  if (typeof document === 'undefined' || document.getElementById(STYLE_ID)) return;
  const style = document.createElement('style');
  style.id = STYLE_ID;
  style.textContent = `[tabindex]:focus-visible, button:focus-visible, a:focus-visible {
    outline: 2px solid ${palette.blueDark}; outline-offset: 2px;
  }
  [data-focus-inset]:focus-visible { outline-offset: -2px; }`;
  document.head.append(style);
}
