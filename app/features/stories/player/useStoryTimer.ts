import { useRef } from 'react';
import {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useOnChange, useOnMount } from '@/core/effects';

import { useIsInView } from './useIsInView';

/** How long a story stays, in ms. */
const STORY_DURATION = 7000;

type Hold = 'finger' | 'turn' | 'away';

/** Plays a story from 0 to 1, in one animation that needs no drawing by the app's logic. */
export function useStoryTimer(story: number, onEnd: (story: number) => void) {
  const progress = useSharedValue(0);
  const holds = useRef(new Set<Hold>());
  const isInView = useIsInView();

  function run(from: number) {
    if (holds.current.size > 0) return;
    const timing = {
      duration: (1 - from) * STORY_DURATION,
      easing: Easing.linear,
      // It measures time: where the device avoids motion, stories would end as they begin.
      reduceMotion: ReduceMotion.Never,
    };
    progress.set(
      withTiming(1, timing, (isFinished) => {
        'worklet';
        if (isFinished) scheduleOnRN(onEnd, story);
      }),
    );
  }

  /** Stops the story until each reason for it is gone. */
  function hold(reason: Hold) {
    if (holds.current.has(reason)) return;
    holds.current.add(reason);
    cancelAnimation(progress);
  }

  function release(reason: Hold) {
    if (holds.current.delete(reason)) run(progress.get());
  }

  useOnChange(story, () => {
    progress.set(0);
    run(0);
  });
  useOnChange(isInView, () => (isInView ? release('away') : hold('away')));
  useOnMount(() => () => cancelAnimation(progress));

  return { progress, hold, release };
}
