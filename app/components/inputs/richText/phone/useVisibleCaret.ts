import { use, useRef, useState } from 'react';
import { Keyboard, type View } from 'react-native';

import { useOnChange } from '@/core/effects';

import { RevealContext } from '../../../list/RevealContext';

interface Caret {
  top: number;
  bottom: number;
}

/** Keeps the line that is written in above the keyboard: the scroll view around doesn't know where it is. */
export function useVisibleCaret() {
  const place = useRef<View>(null);
  const reveal = use(RevealContext);
  const [caret, setCaret] = useState<Caret>();

  useOnChange(caret, () => {
    if (!caret) return undefined;
    const show = () =>
      place.current?.measureInWindow((_x, y) => reveal(y + caret.top, y + caret.bottom));
    show();
    const keyboard = Keyboard.addListener('keyboardDidShow', show);
    return () => keyboard.remove();
  });
  return { place, setCaret };
}
