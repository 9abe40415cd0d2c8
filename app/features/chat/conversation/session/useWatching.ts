import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useOnMount } from '@/core/effects';
import { onAppStateChange } from '@/platform/appState';

import type { QvChat } from './QvChat';

/** Only what somebody looks at counts as read: not below another screen or in the background. */
export function useWatching(chat?: QvChat) {
  const isFocused = useIsFocused();
  const [isActive, setIsActive] = useState(true);
  useOnMount(() => onAppStateChange((state) => setIsActive(state === 'active')));
  useEffect(() => chat?.setWatched(isFocused && isActive), [chat, isFocused, isActive]);
}
