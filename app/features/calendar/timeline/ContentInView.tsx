import { useBody } from '@howljs/calendar-kit';
import { createContext, type PropsWithChildren, useContext } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { MINIMUM_EVENT_HEIGHT } from './calendarTheme';

/** Where an event stands on its day, in minutes from midnight. */
export interface EventTimes {
  from: number;
  to: number;
}

/** Set around an event that can be taller than the view. */
export const LongEvent = createContext<EventTimes | undefined>(undefined);

/** What an event shows. Once the beginning of a long one is scrolled away, it moves along. */
export function ContentInView({ children }: PropsWithChildren) {
  const times = useContext(LongEvent);
  return times ? <Moving {...times}>{children}</Moving> : children;
}

function Moving({ from, to, children }: PropsWithChildren<EventTimes>) {
  const { offsetY, minuteHeight, spaceFromTop } = useBody();
  const position = useAnimatedStyle(() => {
    const scrolledAway = offsetY.value - spaceFromTop - from * minuteHeight.value;
    const room = (to - from) * minuteHeight.value - MINIMUM_EVENT_HEIGHT;
    return { transform: [{ translateY: Math.max(0, Math.min(scrolledAway, room)) }] };
  });
  return <Animated.View style={[styles.content, position]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ content: { flex: 1, gap: 2 } });
