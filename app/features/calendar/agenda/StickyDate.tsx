import type { FlashListRef } from '@shopify/flash-list';
import { type Ref, type RefObject, useImperativeHandle, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import type { AgendaItem } from '../requests/types';
import { DEFAULT_SLOT_HEIGHT } from '../shared/constants';
import { AllEventsDateSectionHeader } from '../slots/AllEventsDateSectionHeader';

export interface StickyDateHandle {
  /** After each scroll and each new drawing of the list. */
  update: () => void;
}

interface StickyDateProps {
  ref: Ref<StickyDateHandle>;
  list: RefObject<FlashListRef<AgendaItem> | null>;
  items: readonly AgendaItem[];
  dayIndexes: readonly number[];
  todayIndex: number;
}

/**
 * Keeps the day in view at the top of the date column until the next one pushes it out. The list's
 * own sticky headers are as wide as the list, and would take the presses of the row below.
 */
export function StickyDate({ ref, list, items, dayIndexes, todayIndex }: StickyDateProps) {
  const [dayIndex, setDayIndex] = useState(-1);
  const [translateY] = useState(() => new Animated.Value(0));

  useImperativeHandle(ref, () => ({
    update() {
      if (!list.current) return;
      const first = list.current.getFirstVisibleIndex();
      const next = dayIndexes.find((index) => index > first);
      const nextTop = next === undefined ? undefined : list.current.getLayout(next)?.y;
      const room = (nextTop ?? Infinity) - list.current.getAbsoluteLastScrollOffset();
      translateY.setValue(Math.min(0, room - DEFAULT_SLOT_HEIGHT));
      setDayIndex(dayIndexes.findLast((index) => index <= first) ?? -1);
    },
  }));

  const date = items[dayIndex]?.sectionHeaderDate;
  if (!date) return null;
  return (
    <Animated.View style={[styles.date, { transform: [{ translateY }] }]}>
      <AllEventsDateSectionHeader date={date} isToday={dayIndex === todayIndex} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ date: { position: 'absolute', top: 0, left: 0 } });
