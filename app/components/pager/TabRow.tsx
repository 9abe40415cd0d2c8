/*
 * Draws the tabs in a row that can scroll, and brings the selected one into view. The tabs'
 * measured places are kept in a ref, which `reveal` reads both when the selection changes and when
 * the selected tab is laid out. The selection itself belongs to the parent: a press only reports a
 * position.
 */
import { useEffectEvent, useRef } from 'react';
import { type LayoutRectangle, ScrollView, StyleSheet, View } from 'react-native';

import { useOnChange } from '@/core/effects';
import { arrowKeys } from '@/design-system/arrowKeys';
import { palette } from '@/design-system/palette';
import { Roboto } from '@/design-system/ScaledText';
import { Touchable } from '@/design-system/Touchable';

export interface Tab {
  /**
   * Has to be unique within a row: it is the React key here, and TabPager remembers visited tabs
   * by it.
   */
  key: string;
  title: string;
  testID?: string;
}

interface TabRowProps {
  tabs: readonly Tab[];
  /** Its position. */
  selected: number;
  /** Also called for the selected one. */
  onPress: (position: number) => void;
}

/** So that the tab before the selected one is seen to be there. */
const MARGIN = 48;

/** Shares its width among the tabs, and scrolls sideways where they need more. */
export function TabRow({ tabs, selected, onPress }: TabRowProps) {
  const scroller = useRef<ScrollView>(null);
  // A ref, because a new measurement needs no new drawing.
  const places = useRef<LayoutRectangle[]>([]);

  // A tab at x 200 is scrolled to 152, and one at 30 to 0 instead of -18. A tab that isn't
  // measured yet is left to its `onLayout`.
  const reveal = useEffectEvent((animated: boolean) => {
    const place = places.current[selected];
    if (place) scroller.current?.scrollTo({ x: Math.max(place.x - MARGIN, 0), animated });
  });
  useOnChange(selected, () => reveal(true));

  return (
    <View role="tablist" {...arrowKeys('tab')} style={styles.row}>
      <ScrollView
        ref={scroller}
        horizontal
        tabIndex={-1}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.tabs}
      >
        {tabs.map(({ key, title, testID }, position) => {
          const isSelected = position === selected;
          return (
            <View
              key={key}
              onLayout={({ nativeEvent }) => {
                places.current[position] = nativeEvent.layout;
                // Covers the first drawing, when a change of selection came too early to know the
                // place, and later shifts in size. It jumps, as the user didn't ask for a
                // movement.
                if (isSelected) reveal(false);
              }}
              style={styles.grow}
            >
              <Touchable
                accessibilityRole="tab"
                aria-selected={isSelected}
                accessibilityLabel={title}
                testID={testID}
                // The arrow keys lead to the others.
                tabIndex={isSelected ? 0 : -1}
                hasInnerRing
                onPress={() => onPress(position)}
                style={[styles.tab, isSelected && styles.selected]}
              >
                <Roboto
                  numberOfLines={1}
                  weight={isSelected ? 'bold' : 'regular'}
                  color={isSelected ? 'blue' : 'gray600'}
                >
                  {title}
                </Roboto>
              </Touchable>
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * Tabs share only the spare width: two that need 100 and 140 in a row of 400 get 180 and 220. The
 * transparent border keeps its 2 points under unselected tabs, so selecting one changes a colour
 * and moves nothing.
 */
const styles = StyleSheet.create({
  row: {
    backgroundColor: palette.white,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: palette.gray300,
  },
  tabs: { flexGrow: 1 },
  grow: { flexGrow: 1 },
  tab: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: 2,
    borderBottomColor: palette.transparent,
  },
  selected: { borderBottomColor: palette.blue },
});
