import { useAtomValue } from 'jotai';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useNativeDriver } from '@/design-system/animationDriver';

import { lastEventAtom, setLastEvent } from '../shared/atoms';
import type { EventType } from '../shared/constants';
import { isLastEvent } from '../shared/lastEvent';

/** Lets the view finish its way to the event, so that the bounce is seen. */
const ARRIVAL_DELAY = 500;

function bounce(scale: Animated.Value) {
  Animated.sequence([
    Animated.spring(scale, { toValue: 1.1, useNativeDriver }),
    Animated.spring(scale, {
      toValue: 1,
      damping: 3,
      restSpeedThreshold: 0.2,
      useNativeDriver,
    }),
  ]).start();
}

interface AnimatedSlotProps {
  eventType: EventType;
  id?: number | string | null;
  start?: string | null;
  children: ReactNode;
}

/** Bounces its content once when it is the event that was just saved or opened. */
export function AnimatedSlot({ eventType, id, start, children }: AnimatedSlotProps) {
  const [scale] = useState(() => new Animated.Value(1));
  const isNew = isLastEvent(useAtomValue(lastEventAtom), { type: eventType, id, start });

  useEffect(() => {
    if (!isNew) return;
    const timer = setTimeout(() => {
      setLastEvent(undefined);
      bounce(scale);
    }, ARRIVAL_DELAY);
    return () => clearTimeout(timer);
  }, [isNew, scale]);

  return (
    <Animated.View style={[styles.content, { transform: [{ scale }] }]}>{children}</Animated.View>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
