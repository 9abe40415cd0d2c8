/*
 * Joins the timer, the pager and the header's darkness. The timer's end or a tap asks the pager
 * for another page; the page that the pager then reports becomes currentIndex, which starts the
 * timer anew.
 */
import { type RefObject, useState } from 'react';
import { type GestureResponderEvent, useWindowDimensions } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { trackEvent } from '@/analytics';
import type { PagerHandle } from '@/components/pager/Pager';
import { useOnMount } from '@/core/effects';

import type { WrappedStory } from '../getQvStories';
import { useStoryTimer } from './useStoryTimer';

/** How stories follow one another: by themselves, by a tap on either half, or by a swipe. */
export function useWrappedLogic(
  stories: WrappedStory[],
  pager: RefObject<PagerHandle | null>,
  darkMode: SharedValue<number>,
) {
  const { width } = useWindowDimensions();
  const [currentIndex, setCurrentIndex] = useState(0);
  const { progress, hold, release } = useStoryTimer(currentIndex, (ended) =>
    pager.current?.setPage(ended + 1),
  );

  // An index without a story counts as light, 0, so the blend in followPager works at both ends of
  // the list.
  const darknessOf = (index: number) => Number(stories[index]?.darkMode ?? false);
  useOnMount(() => darkMode.set(darknessOf(0)));

  function handleStorySelected(index: number) {
    setCurrentIndex(index);
    const story = stories[index];
    if (story) trackEvent('yearWrap', story.tracking);
  }

  function handleScreenTouch({ nativeEvent }: GestureResponderEvent) {
    // On a screen 400 wide, a tap at 150 goes back and one at 200 goes on.
    const next = currentIndex + (nativeEvent.pageX < width / 2 ? -1 : 1);
    if (!stories[next]) return;
    pager.current?.setPageWithoutAnimation(next);
    darkMode.set(darknessOf(next));
  }

  function followPager({ position, offset }: { position: number; offset: number }) {
    // A quarter of the way from a light page to a dark one gives 0.75 * 0 + 0.25 * 1 = 0.25.
    darkMode.set((1 - offset) * darknessOf(position) + offset * darknessOf(position + 1));
    if (offset) hold('turn');
    else release('turn');
  }

  return {
    currentIndex,
    progress,
    handleStorySelected,
    handleScreenTouch,
    handlePressIn: () => hold('finger'),
    handlePressOut: () => release('finger'),
    followPager,
  };
}
