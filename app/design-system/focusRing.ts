import { palette } from './palette';

const STYLE_ID = 'focus-ring';

/** A ring around what the keyboard has reached; a pointer or a finger never brings it up. */
export function installFocusRing() {
  if (typeof document === 'undefined' || document.getElementById(STYLE_ID)) return;
  const style = document.createElement('style');
  style.id = STYLE_ID;
  const ring = `outline: 2px solid ${palette.blueDark};`;
  style.textContent = `
    [tabindex]:focus-visible, button:focus-visible, a:focus-visible { ${ring} outline-offset: 2px; }
    [data-inner-ring]:focus-visible { outline: none; }
    [data-inner-ring]:focus-visible::after {
      content: ''; position: absolute; inset: 2px; z-index: 1; pointer-events: none; border-radius: inherit; ${ring}
    }`;
  document.head.append(style);
}
