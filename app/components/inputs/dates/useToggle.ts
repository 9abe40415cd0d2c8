/*
 * Keeps a boolean in state and returns it with functions to flip it, set it or clear it.
 */
import { useState } from 'react';

export function useToggle(initial = false) {
  const [isOn, setIsOn] = useState(initial);
  const operations = {
    toggle: () => setIsOn((current) => !current),
    toggleOn: () => setIsOn(true),
    toggleOff: () => setIsOn(false),
  };
  return [isOn, operations] as const;
}
