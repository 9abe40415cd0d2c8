import { useRef } from 'react';
import type { View } from 'react-native';

/** On phones the grid turns its pages itself. */
export const useSwipes = (_onSwipe: (direction: 1 | -1) => void) => useRef<View>(null);
