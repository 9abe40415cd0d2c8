import { type PropsWithChildren, useEffect, useRef } from 'react';
import { View, type ViewStyle } from 'react-native';

const CONTROLS = 'a[href], button, input, textarea, [tabindex="0"]';
/** Takes no room of its own. */
const AROUND = { display: 'contents' } as unknown as ViewStyle;

const findControls = (area: HTMLElement) =>
  [...area.querySelectorAll<HTMLElement>(CONTROLS)].filter((control) =>
    control.checkVisibility({ visibilityProperty: true }),
  );

function sortByPlace(controls: HTMLElement[]) {
  const places = new Map<string, { control: HTMLElement; box: DOMRect }>();
  for (const control of controls) {
    const box = control.getBoundingClientRect();
    // The heading that stays on top can lie exactly over the one that it is a copy of.
    places.set(`${box.left} ${box.top}`, { control, box });
  }
  return [...places.values()].sort((a, b) => a.box.top - b.box.top || a.box.left - b.box.left);
}

/** Goes on to the next control; after the last one, to what follows the list. */
function goOn(area: HTMLElement, event: KeyboardEvent) {
  const controls = findControls(area);
  const places = sortByPlace(controls);
  const index = places.findIndex(({ control }) => control === document.activeElement);
  const next = places[index + (event.shiftKey ? -1 : 1)];
  if (next) {
    event.preventDefault();
    next.control.focus();
  } else {
    // From the end of the list's source the browser finds its way out.
    controls.at(event.shiftKey ? 0 : -1)?.focus({ preventScroll: true });
  }
}

/** Begins with what is in view, not with the rows that are drawn above it. */
function enter(area: HTMLElement, isBackwards: boolean) {
  const view = area.firstElementChild?.getBoundingClientRect();
  if (!view) return;
  const isInView = ({ box }: { box: DOMRect }) => box.top >= view.top && box.bottom <= view.bottom;
  const places = sortByPlace(findControls(area)).filter(isInView);
  places.at(isBackwards ? -1 : 0)?.control.focus({ preventScroll: true });
}

function followTabKey(area: HTMLElement, signal: AbortSignal) {
  let pressed: KeyboardEvent | undefined;

  function onKeyDown(event: KeyboardEvent) {
    if (event.key !== 'Tab') return;
    pressed = event;
    // The browser moves the focus before any timer.
    setTimeout(() => {
      pressed = undefined;
    });
    if (area.contains(document.activeElement)) goOn(area, event);
  }

  function onFocus({ relatedTarget }: FocusEvent) {
    if (pressed && !area.contains(relatedTarget as Node | null)) enter(area, pressed.shiftKey);
  }

  document.addEventListener('keydown', onKeyDown, { signal });
  area.addEventListener('focusin', onFocus, { signal });
}

/**
 * Around a recycling list, whose rows stand in the page's source in any order and begin above the part in
 * view: the Tab key goes from one to the next as they are seen.
 */
export function RowKeys({ children }: PropsWithChildren) {
  const view = useRef<View>(null);
  useEffect(() => {
    const listening = new AbortController();
    followTabKey(view.current as unknown as HTMLElement, listening.signal);
    return () => listening.abort();
  }, []);
  return (
    <View ref={view} style={AROUND}>
      {children}
    </View>
  );
}
