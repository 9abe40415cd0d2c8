/*
 * Puts the pager of stories together with the progress bars that lie above it. The state is kept
 * in useWrappedLogic, which gets the pager's handle to turn pages and gives back the handlers that
 * the pager and the touchables call. Taps and holds are caught around each page, while swipes
 * reach the logic through the pager's own events.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { Pager, type PagerHandle } from '@/components/pager/Pager';

import type { WrappedStory } from '../getQvStories';
import { StoryPage } from '../page/StoryPage';
import { CustomTouchable } from './CustomTouchable';
import { StoryProgressBars } from './StoryProgressBars';
import { useWrappedLogic } from './useWrappedLogic';

interface StoryPlayerProps {
  stories: WrappedStory[];
  /** Of the page in view, from 0 to 1, for what lies above it. */
  darkMode: SharedValue<number>;
}

export function StoryPlayer({ stories, darkMode }: StoryPlayerProps) {
  const pager = useRef<PagerHandle>(null);
  const logic = useWrappedLogic(stories, pager, darkMode);

  function renderPage(index: number) {
    // An index outside the list gives undefined, and then nothing is drawn for it.
    const story = stories[index];
    return (
      story && (
        <CustomTouchable
          onPress={logic.handleScreenTouch}
          onPressIn={logic.handlePressIn}
          onPressOut={logic.handlePressOut}
          style={styles.fill}
        >
          <StoryPage story={story} />
        </CustomTouchable>
      )
    );
  }

  // The bars come after the pager so that they are painted over it; their row takes no touches
  // itself.
  return (
    <View style={styles.fill}>
      <Pager
        ref={pager}
        count={stories.length}
        renderPage={renderPage}
        onPageSelected={logic.handleStorySelected}
        onPageScroll={logic.followPager}
      />
      <StoryProgressBars
        names={stories.map(({ name }) => name)}
        currentIndex={logic.currentIndex}
        darkMode={darkMode}
        progress={logic.progress}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
