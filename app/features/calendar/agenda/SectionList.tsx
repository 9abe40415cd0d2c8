import type { FlashListRef, ListRenderItem } from '@shopify/flash-list';
import { useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { FetchedView } from '@/components/fetched/FetchedView';
import { LoadingBar } from '@/components/loading/LoadingBar';
import { RecyclingList } from '@/components/recycling/RecyclingList';
import { useKeptPosition } from '@/components/recycling/useKeptPosition';
import { palette } from '@/design-system/palette';
import { useFadeIn } from '@/design-system/useFadeIn';

import type { AgendaItem } from '../requests/types';
import { AllEventsDateSectionHeader } from '../slots/AllEventsDateSectionHeader';
import { Slot } from '../slots/Slot';
import { EmptyScreen } from './EmptyScreen';
import { SectionListSkeleton } from './SectionListSkeleton';
import { StickyDate, type StickyDateHandle } from './StickyDate';
import { useScrollToLastEvent, useScrollToSelectedDay } from './scrolling';
import type { SlotsAgendaState } from './useSlotsAgenda';

interface SectionListProps extends SlotsAgendaState {
  isAllEventsView: boolean;
  /** Without the date column, for a list of one day. */
  showOnlyEvents?: boolean;
}

export function SectionList(props: SectionListProps) {
  const { agenda, isAllEventsView } = props;
  return (
    <FetchedView
      fetched={agenda}
      skeleton={<SectionListSkeleton isAllEventsView={isAllEventsView} />}
      empty={<EmptyScreen isAllEventsView={isAllEventsView} />}
    >
      {() => <Rows {...props} />}
    </FetchedView>
  );
}

/** A screenful at once: the list would begin with two rows and add two with each measuring. */
const FIRST_DRAWING = { initialDrawBatchSize: 16 };

const getKey = ({ type }: AgendaItem, index: number) => `${type}-${index}`;

function Rows(props: SectionListProps) {
  const { items, dayIndexes, todayIndex, selectedDayIndex, isRefreshing } = props;
  const { isAllEventsView, showOnlyEvents = false, colorSchemas } = props;
  const list = useRef<FlashListRef<AgendaItem>>(null);
  const stickyDate = useRef<StickyDateHandle>(null);
  const onFirstDrawn = useScrollToLastEvent(list, items);
  const { isHidden, start, onScroll, onLayout, scrollToRow, getGoal } = useKeptPosition(list);
  useScrollToSelectedDay(selectedDayIndex, scrollToRow);
  const opacity = useFadeIn();
  const hasDateColumn = isAllEventsView && !showOnlyEvents;

  /** Of two quick presses the second one counts from the day that the first one leads to. */
  function scrollByDay(from: number, step: 1 | -1) {
    const index = dayIndexes[dayIndexes.indexOf(getGoal() ?? from) + step];
    if (index !== undefined) scrollToRow(index);
  }

  const renderItem: ListRenderItem<AgendaItem> = ({ item, index }) => (
    <View style={styles.row}>
      {hasDateColumn && (
        <AllEventsDateSectionHeader date={item.sectionHeaderDate} isToday={index === todayIndex} />
      )}
      <View style={styles.slot}>
        <Slot
          item={item}
          index={index}
          dayIndexes={dayIndexes}
          todayIndex={todayIndex}
          isAllEventsView={isAllEventsView}
          colorSchemas={colorSchemas}
          scrollByDay={(step) => scrollByDay(index, step)}
        />
      </View>
    </View>
  );

  return (
    <Animated.View style={[styles.list, { opacity }]} onLayout={onLayout}>
      <LoadingBar visible={isRefreshing} />
      {!isHidden && (
        // Rows have no types here: of a type that it has not drawn yet the list guesses the height, and
        // it would begin beside the selected day. All of them are equally high.
        <RecyclingList
          ref={list}
          data={items}
          renderItem={renderItem}
          extraData={props}
          keyExtractor={getKey}
          stickyHeaderIndices={isAllEventsView ? undefined : dayIndexes}
          initialScrollIndex={selectedDayIndex > 0 ? selectedDayIndex : undefined}
          {...start}
          overrideProps={FIRST_DRAWING}
          onLoad={onFirstDrawn}
          onScroll={(event) => {
            onScroll?.(event);
            stickyDate.current?.update();
          }}
          onCommitLayoutEffect={() => stickyDate.current?.update()}
          onRefresh={props.agenda.refresh}
          refreshing={isRefreshing}
          contentContainerStyle={showOnlyEvents ? styles.inset : styles.end}
        />
      )}
      {hasDateColumn && (
        <StickyDate
          ref={stickyDate}
          list={list}
          items={items}
          dayIndexes={dayIndexes}
          todayIndex={todayIndex}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // The date column's day leaves upwards, where the week is chosen.
  list: { flex: 1, overflow: 'hidden', backgroundColor: palette.white },
  row: { flexDirection: 'row' },
  slot: { flex: 1 },
  // Leaves the last row free of the add button.
  end: { paddingBottom: 70 },
  inset: { paddingTop: 8, paddingLeft: 8, paddingBottom: 70 },
});
