import type { KeyboardEvent } from 'react';

const steps: Record<string, number> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };

/** For the view around choices of which one holds: arrow keys go to the next one and take it. */
export function arrowKeys(role: 'radio' | 'tab'): object {
  return {
    onKeyDown(event: KeyboardEvent<HTMLElement>) {
      const step = steps[event.key];
      const choices = [
        ...event.currentTarget.querySelectorAll<HTMLElement>(
          `[role=${role}]:not([aria-disabled=true])`,
        ),
      ];
      const index = choices.indexOf(event.target as HTMLElement);
      if (!step || index < 0) return;
      event.preventDefault();
      const next = choices.at((index + step) % choices.length);
      next?.focus();
      next?.click();
    },
  };
}
