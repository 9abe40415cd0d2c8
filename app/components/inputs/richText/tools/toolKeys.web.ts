import type { KeyboardEvent, MouseEvent } from 'react';

const TOOL = '[role=button]:not([aria-disabled=true])';
const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };

/**
 * The tools stand at the screen's end, where the tabulator key would find them last. It goes from the text to
 * them instead, and from them to what comes after the text.
 */
export const toolTabIndex = -1;

export function enterTools(event: globalThis.KeyboardEvent) {
  const tool = document.querySelector<HTMLElement>(`[role=toolbar] ${TOOL}`);
  if (event.key !== 'Tab' || event.shiftKey || !tool) return;
  event.preventDefault();
  tool.focus();
}

export const createToolKeys = (focusText: () => void): object => ({
  onMouseDown(event: MouseEvent) {
    // The text keeps the focus and its selection.
    if (!(event.target instanceof HTMLInputElement)) event.preventDefault();
  },
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const tool = event.target as HTMLElement;
    const step = steps[event.key];
    if (event.key === 'Escape') {
      event.stopPropagation();
      focusText();
    } else if (tool.tabIndex !== toolTabIndex) {
      return;
    } else if (step) {
      const row = Array.from(tool.parentElement?.querySelectorAll<HTMLElement>(TOOL) ?? []);
      row.at((row.indexOf(tool) + step) % row.length)?.focus();
    } else if (event.key !== 'Tab') {
      return;
    } else if (tool.ariaExpanded === 'true' && !event.shiftKey) {
      // What it has opened stands first.
      event.currentTarget.querySelector<HTMLElement>(TOOL)?.focus();
    } else {
      focusText();
      // Forwards, the browser goes on from the text.
      if (!event.shiftKey) return;
    }
    event.preventDefault();
  },
});
