import { useState } from 'react';

/** More keystrokes than an owner can be behind. */
const MOST_ECHOES = 30;

/**
 * A field's text: what was typed last or what its owner has set since. An owner that hands back,
 * perhaps late, what was typed doesn't change it: the caret would jump and letters get lost.
 */
export function useLatestText(value: string | undefined, initial = '') {
  const [text, setText] = useState(value ?? initial);
  const [owned, setOwned] = useState(value);
  const [typed, setTyped] = useState<readonly string[]>([]);

  if (value !== owned) {
    const echo = typed.indexOf(value ?? '');
    setOwned(value);
    setTyped(typed.slice(echo + 1));
    if (echo < 0) setText(value ?? '');
  }

  function type(next: string) {
    setText(next);
    setTyped((before) => [...before, next].slice(-MOST_ECHOES));
  }

  return [text, type] as const;
}
