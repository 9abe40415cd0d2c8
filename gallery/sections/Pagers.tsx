/*
 * Shows the pager, the pager with tabs and the bare row of tabs in samples. A page's button, or
 * one below the pager, turns pages through the pager's ref, and the pager's events come back as
 * state that two lines of text print. Whoever watches the screen can thus compare what was asked
 * for with what was reported.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pager, type PagerHandle } from '@/components/pager/Pager';
import { TabPager } from '@/components/pager/TabPager';
import { TabRow } from '@/components/pager/TabRow';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';

import { Sample } from '../Sample';

/**
 * Picked by position % 4, so page 5 gets the second colour; the 4 has to follow the length of this
 * list.
 */
const colors = [palette.blueLight, palette.yellowLight, palette.redLight, palette.turquoiseLight];

/**
 * Leaving isSwipeable out counts as swipeable: only an explicit false changes the testID, which
 * keeps the two pagers on the screen apart.
 */
function Pages({ isSwipeable }: { isSwipeable?: boolean }) {
  // Null until the pager is mounted, hence the optional calls on it.
  const pager = useRef<PagerHandle>(null);
  // Grows by one position per event and is never emptied. The updater form keeps each position
  // even when two events arrive before the next render.
  const [selected, setSelected] = useState<number[]>([]);
  const [place, setPlace] = useState('');
  return (
    <>
      <Pager
        ref={pager}
        testID={isSwipeable === false ? 'fixed-pager' : 'pager'}
        count={8}
        initialPage={1}
        isSwipeable={isSwipeable}
        onPageSelected={(position) => setSelected((all) => [...all, position])}
        onPageScroll={({ position, offset }) => setPlace(`${position} + ${offset.toFixed(2)}`)}
        renderPage={(position) => (
          <View style={[styles.page, { backgroundColor: colors[position % 4] }]}>
            <QvButton onPress={() => pager.current?.setPage(position + 1)}>
              {`Page ${position}`}
            </QvButton>
          </View>
        )}
        style={styles.pager}
      />
      <QvText testID="selected">{`Selected: ${selected.join(', ')}`}</QvText>
      <QvText testID="place">{`At ${place}`}</QvText>
      <View style={styles.row}>
        <QvButton onPress={() => pager.current?.setPage(0)}>Turn to 0</QvButton>
        <QvButton onPress={() => pager.current?.setPage(6)}>Turn to 6</QvButton>
        <QvButton onPress={() => pager.current?.setPageWithoutAnimation(3)}>Jump to 3</QvButton>
      </View>
    </>
  );
}

/**
 * The title is also the key, so titles within one list must differ.
 */
const makeTabs = (...titles: string[]) =>
  titles.map((title) => ({
    key: title,
    title,
    render: () => <QvText style={{ padding: 16 }}>{`All about: ${title}`}</QvText>,
  }));

const few = makeTabs('Overview', 'Visits');
const many = makeTabs('Overview', 'Episodes', 'Visit history', 'Files', 'Patient data', 'Invoices');

/**
 * Holds the selected index itself, since no pager stands beside the row to do so.
 */
function Row() {
  const [selected, setSelected] = useState(0);
  return <TabRow tabs={few} selected={selected} onPress={setSelected} />;
}

export function Pagers() {
  return (
    <>
      <Sample title="Pages">
        <Pages />
      </Sample>
      <Sample title="Pages that only buttons turn">
        <Pages isSwipeable={false} />
      </Sample>
      <Sample title="Tabs with their pages">
        <View style={styles.tabs}>
          <TabPager tabs={many} />
        </View>
        <View style={styles.tabs}>
          <TabPager tabs={few} initialTab={1} />
        </View>
      </Sample>
      <Sample title="The row of tabs alone">
        <Row />
      </Sample>
    </>
  );
}

/**
 * With flexBasis 'auto' and no growth, the height of 160 decides how tall the pager is.
 */
const styles = StyleSheet.create({
  pager: { height: 160, flexGrow: 0, flexBasis: 'auto' },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', gap: 8 },
  tabs: { height: 160 },
});
