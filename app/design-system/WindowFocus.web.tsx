import { useEffect, useLayoutEffect, useRef, useState } from 'react';

interface WindowFocusProps {
  isVisible: boolean;
}

/** What stands in the page for the window as a whole. */
function findWindow(inner: HTMLElement | null) {
  let element = inner;
  while (element?.parentElement && element.parentElement !== document.body) {
    element = element.parentElement;
  }
  return element;
}

/**
 * Within a modal window: gives the focus back as soon as the window begins to close. The toolkit holds it until
 * the window has slid out, and then takes it from whoever has gone on to write elsewhere.
 */
export function WindowFocus({ isVisible }: WindowFocusProps) {
  const mark = useRef<HTMLElement>(null);
  const standIn = useRef<HTMLElement>(null);
  const [opener] = useState(() => document.activeElement);

  // The toolkit remembers who has the focus now, to give it back at the end: it finds that one gone.
  useLayoutEffect(() => {
    if (findWindow(mark.current)?.contains(document.activeElement)) return;
    const element = document.createElement('span');
    element.tabIndex = -1;
    document.body.append(element);
    element.focus({ preventScroll: true });
    standIn.current = element;
  }, []);
  useEffect(() => queueMicrotask(() => standIn.current?.remove()), []);

  useEffect(() => {
    const element = findWindow(mark.current);
    if (!element || !isVisible) return;
    element.inert = false;
    return () => {
      const { activeElement } = document;
      const isFree = activeElement === document.body || element.contains(activeElement);
      element.inert = true;
      if (isFree && opener instanceof HTMLElement) opener.focus();
    };
  }, [isVisible, opener]);

  return <span ref={mark} hidden />;
}
