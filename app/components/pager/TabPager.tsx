/*
 * Joins a TabRow to a Pager and keeps the selected position for both. A press on a tab only asks
 * the pager to turn; the selection changes when the pager reports the page, so swipes and presses
 * take the same path through `select`.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { QvSpinner } from '../QvSpinner';
import { Pager, type PagerHandle } from './Pager';
import { type Tab, TabRow } from './TabRow';

interface TabPagerProps {
  tabs: readonly (Tab & { render: () => ReactNode })[];
  initialTab?: number;
  /** Also called for the tab that is shown first. */
  onTabSelected?: (position: number) => void;
  isSwipeable?: boolean;
}

/** A row of tabs above their pages. A page is drawn once its tab is selected, and then stays. */
export function TabPager({ tabs, initialTab = 0, onTabSelected, isSwipeable }: TabPagerProps) {
  const pager = useRef<PagerHandle>(null);
  const [selected, setSelected] = useState(initialTab);
  const [visited, setVisited] = useState<readonly string[]>([]);

  function select(position: number) {
    setSelected(position);
    // Keys are remembered, not positions, so a visited tab stays visited if its place changes. A
    // repeated key does no harm to `includes`. The first tab gets in through the pager's initial
    // report.
    setVisited((keys) => [...keys, tabs[position]?.key ?? '']);
    onTabSelected?.(position);
  }

  return (
    <View style={styles.fill}>
      <TabRow
        tabs={tabs}
        selected={selected}
        onPress={(position) => pager.current?.setPage(position)}
      />
      <Pager
        ref={pager}
        count={tabs.length}
        initialPage={initialTab}
        reach={tabs.length}
        isSwipeable={isSwipeable}
        onPageSelected={select}
        renderPage={(position) => {
          const tab = tabs[position];
          return tab && visited.includes(tab.key) ? tab.render() : <QvSpinner />;
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
