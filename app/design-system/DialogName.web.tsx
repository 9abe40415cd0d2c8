import { useEffect, useRef } from 'react';

/**
 * Stands first in a modal window: screen readers get to know it by its first heading, whenever that comes.
 * The window gives its focus to what is first in it, which must be nothing that Enter would press.
 */
export function DialogName() {
  const mark = useRef<HTMLElement>(null);

  useEffect(() => {
    const dialog = mark.current?.closest('[aria-modal]');
    if (!dialog) return;
    function tellName() {
      const heading = dialog?.querySelector('[role=heading], h1');
      if (heading) dialog?.setAttribute('aria-label', heading.textContent);
    }
    tellName();
    const observer = new MutationObserver(tellName);
    observer.observe(dialog, { childList: true, characterData: true, subtree: true });
    return () => observer.disconnect();
  }, []);

  return <span ref={mark} tabIndex={-1} style={{ outline: 'none' }} />;
}
