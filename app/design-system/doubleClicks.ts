const CONTROLS = 'button, a, input, textarea, [role=button], [role=link], [tabindex]';

const findControl = ({ target }: Event) =>
  target instanceof Element ? target.closest(CONTROLS) : null;

/**
 * Browsers only: the second half of a double click is meant for what the first one hit. Where that has
 * closed meanwhile, or something has opened above it, nothing else gets it.
 */
export function keepDoubleClicksTogether() {
  if (typeof window === 'undefined') return;
  let first: Element | null = null;

  function guard(event: MouseEvent) {
    const control = findControl(event);
    if (event.detail < 2) first = control;
    else if (control !== first) {
      event.preventDefault();
      event.stopImmediatePropagation();
    }
  }
  for (const type of ['mousedown', 'mouseup', 'click'] as const) {
    window.addEventListener(type, guard, true);
  }
}
