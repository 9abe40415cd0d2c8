/*
 * Joins a row of labels to a pager and mounts a tab's content only once the tab has been selected.
 * A press merely asks the pager to move; the pager then reports the page to `select`, the one
 * place where the selection changes. A visit counter for each tab decides between spinner and
 * content, and serves as the content's key.
 */
import { useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { trackEvent } from '@/analytics';
import { Pager, type PagerHandle } from '@/components/pager/Pager';
import { TabRow } from '@/components/pager/TabRow';
import { QvSpinner } from '@/components/QvSpinner';

import { TabScrollContext, type useTabScroll } from '../../shared/TabScrollView';
import type { PatientTab, PatientTabProps } from '../tabs';

interface PatientTabsProps {
  tabs: readonly PatientTab[];
  content: PatientTabProps;
  /** What the selected one tells of its scrolling, and to whom. */
  scroll?: ReturnType<typeof useTabScroll>;
  onSelected?: () => void;
  /** Moves the row of labels. */
  rowStyle?: Animated.WithAnimatedObject<{ transform: { translateY: number }[] }>;
}

/** A tab begins at its top whenever it is selected. */
export function PatientTabs({
  tabs,
  content,
  scroll = { topSpace: 0 },
  onSelected,
  rowStyle,
}: PatientTabsProps) {
  const pager = useRef<PagerHandle>(null);
  const [selected, setSelected] = useState(0);
  // Selections counted by tab key. No count means a spinner; going from 1 to 2 changes the
  // content's key, which mounts it afresh and so puts it back at its top.
  const [visits, setVisits] = useState<Record<string, number>>({});

  function select(position: number) {
    const { key = '' } = tabs[position] ?? {};
    setSelected(position);
    setVisits((before) => ({ ...before, [key]: (before[key] ?? 0) + 1 }));
    onSelected?.();
  }

  // Tracks presses on labels only. `selected` is left alone here, since the pager reports back
  // through `select`.
  function press(position: number) {
    const tab = tabs[position];
    if (tab) trackEvent('ehrPatientProfile', tab.event);
    pager.current?.setPage(position);
  }

  return (
    <>
      <Animated.View style={[styles.row, rowStyle]}>
        <TabRow tabs={tabs} selected={selected} onPress={press} />
      </Animated.View>
      <Pager
        ref={pager}
        count={tabs.length}
        reach={tabs.length}
        onPageSelected={select}
        renderPage={(position) => {
          const tab = tabs[position];
          if (!tab || !visits[tab.key]) return <QvSpinner />;
          // Only the selected tab may report its scrolling. The others get the same space at the
          // top but no `onScroll`, so they can't move the header.
          const own = position === selected ? scroll : { topSpace: scroll.topSpace };
          return (
            <TabScrollContext value={own}>
              <tab.Content key={visits[tab.key]} {...content} />
            </TabScrollContext>
          );
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ row: { zIndex: 1 } });
