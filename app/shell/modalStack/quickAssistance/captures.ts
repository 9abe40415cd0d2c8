import { useReducer } from 'react';

/** A picture that waits to be sent. */
export interface Capture {
  uri: string;
  name?: string;
  type?: string;
}

type Action = { add: Capture } | { remove: string };

const reduce = (captures: Capture[], action: Action) =>
  'add' in action ? [...captures, action.add] : captures.filter(({ uri }) => uri !== action.remove);

/** The pictures in the order they were taken, with what adds one and what removes one. */
export function useCaptureReducer(initial: Capture[]) {
  const [captures, dispatch] = useReducer(reduce, initial);
  const addItem = (capture: Capture) => dispatch({ add: capture });
  const removeItem = (uri: string) => dispatch({ remove: uri });
  return [captures, addItem, removeItem] as const;
}
