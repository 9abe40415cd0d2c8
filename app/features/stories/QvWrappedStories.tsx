import { StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { FetchedView } from '@/components/fetched/FetchedView';
import { palette } from '@/design-system/palette';
import { popScreen } from '@/navigation';

import { getQvStories } from './getQvStories';
import { AnimatedCloseButton } from './player/AnimatedCloseButton';
import { StoryPlayer } from './player/StoryPlayer';
import { useQvWrappedData } from './useQvWrappedData';

/** The year in review, page after page. */
export function QvWrappedStories() {
  const { record, profile } = useQvWrappedData();
  const darkMode = useSharedValue(0);

  return (
    // Phones show this above the frame that keeps other screens clear of notches.
    <SafeAreaProvider style={styles.screen}>
      <AnimatedCloseButton darkMode={darkMode} onPress={popScreen} />
      <FetchedView fetched={record}>
        {(year) => <StoryPlayer stories={getQvStories(year, profile)} darkMode={darkMode} />}
      </FetchedView>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: palette.white } });
