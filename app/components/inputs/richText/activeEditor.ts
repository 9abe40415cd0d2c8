import { atom, getDefaultStore } from 'jotai';
import { type RefObject, useEffect, useState } from 'react';

import type { Editor } from './editor/createEditor';
import type { ToolValues } from './editor/tools';

export type ActiveHandle = Pick<Editor, 'use' | 'focus' | 'reveal'>;

export interface ActiveEditor extends ActiveHandle {
  values: ToolValues;
}

/** The text that is being written, which the tools change. */
export const activeEditorAtom = atom<ActiveEditor | undefined>(undefined);

const store = getDefaultStore();
const PAUSE = 300;

/** Who has the focus: a text or the tools. On phones the one may say so before the other has lost it. */
const holders = new Set<object>();

export const hold = (holder: object) => void holders.add(holder);

export function release(holder: object) {
  holders.delete(holder);
  // Later, so that what was pressed is still in its place when the finger lifts.
  setTimeout(() => holders.size === 0 && store.set(activeEditorAtom, undefined), PAUSE);
}

/** Hands a text to the tools while it is written. */
export function useActiveEditor(editor: RefObject<ActiveHandle | null>) {
  const [events] = useState(() => {
    let values: ToolValues = {};
    const activate = () =>
      store.set(activeEditorAtom, {
        use: (...change) => editor.current?.use(...change),
        focus: () => editor.current?.focus(),
        // Later too: the press that has opened the tools may still choose the place to write in.
        reveal: () => void setTimeout(() => editor.current?.reveal(), PAUSE),
        values,
      });
    return {
      onFocus() {
        hold(editor);
        activate();
      },
      onBlur: () => release(editor),
      onTools(next: ToolValues) {
        const isSame = JSON.stringify(next) === JSON.stringify(values);
        values = next;
        if (!isSame && holders.has(editor)) activate();
      },
    };
  });
  useEffect(() => () => release(editor), [editor]);
  return events;
}
