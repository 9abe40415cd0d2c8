import { type KeyboardEvent, useEffect, useRef } from 'react';
import { View } from 'react-native';

import { focusInWindow } from '../focusInWindow';
import type { ListKeysProps } from './listKeysProps';

const CONTROLS = 'input, [role=button], [role=link], [role=radio], [role=checkbox]';
const steps: Record<string, number> = { ArrowDown: 1, ArrowUp: -1 };

/** Around a list and its header: the arrow keys go from one control in it to the next. */
export function ListKeys({ start, children }: ListKeysProps) {
  const view = useRef<View>(null);
  const first = useRef(start);

  useEffect(() => {
    // The window around takes the focus as it opens, and notes where to give it back.
    const timer = setTimeout(focusInWindow, 0, () => {
      const host = view.current as unknown as HTMLElement | null;
      const row = host?.querySelector<HTMLElement>(
        `[data-testid="${CSS.escape(first.current ?? '')}"]`,
      );
      return row ?? host?.querySelector<HTMLElement>(CONTROLS);
    });
    return () => clearTimeout(timer);
  }, []);

  const keys = {
    // Before a search box keeps the key to itself.
    onKeyDownCapture(event: KeyboardEvent<HTMLElement>) {
      const step = steps[event.key];
      if (!step) return;
      event.preventDefault();
      const controls = [...event.currentTarget.querySelectorAll<HTMLElement>(CONTROLS)];
      controls[controls.indexOf(document.activeElement as HTMLElement) + step]?.focus();
    },
  };
  return (
    <View ref={view} style={{ flex: 1 }} {...keys}>
      {children}
    </View>
  );
}
