import { createContext, useContext } from 'react';
import type { ScrollViewProps } from 'react-native';

import { StretchedScrollView } from '@/components/list/StretchedScrollView';

interface TabScroll {
  /** What the patient's header covers while it is open: the content begins below. */
  topSpace: number;
  /** Lets the header make way. */
  onScroll?: ScrollViewProps['onScroll'];
}

/** For a tab of the patient's page that scrolls by itself, as a long list does. */
export const TabScrollContext = createContext<TabScroll>({ topSpace: 0 });
export const useTabScroll = () => useContext(TabScrollContext);

type TabScrollViewProps = Parameters<typeof StretchedScrollView>[0];

/** The scrolling content of a tab of the patient's page. */
export function TabScrollView({ contentContainerStyle, ...rest }: TabScrollViewProps) {
  const { topSpace, onScroll } = useTabScroll();
  return (
    <StretchedScrollView
      {...rest}
      onScroll={onScroll}
      scrollEventThrottle={16}
      scrollIndicatorInsets={{ top: topSpace }}
      contentContainerStyle={[{ paddingTop: topSpace }, contentContainerStyle]}
    />
  );
}
