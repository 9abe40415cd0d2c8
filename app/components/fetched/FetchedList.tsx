/*
 * Draws a fetched list with an optional search box, sections, refreshing and further pages. The
 * box stands outside FetchedView, which gets the skeleton, the failure, the empty page and the
 * rows to choose from. Rows makes one flat run of section names and rows for the recycling list,
 * and ListEnd draws what comes below it. Typed text is the key of Rows, so a changed search mounts
 * a new list.
 */
import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { type ReactElement, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';
import { QvSpacer } from '@/design-system/QvSpacer';

import { TextField, type TextFieldProps } from '../inputs/TextField';
import { ResponsiveContainer } from '../layout/ResponsiveContainer';
import { useReadableWidth } from '../layout/useReadableWidth';
import { ListSectionHeader } from '../list/ListSectionHeader';
import { StretchedScrollView } from '../list/StretchedScrollView';
import { QvSpinner, QvSpinnerSizes } from '../QvSpinner';
import { RecyclingList } from '../recycling/RecyclingList';
import { useKeptPosition } from '../recycling/useKeptPosition';
import { type FetchedStates, FetchedView } from './FetchedView';
import type { Fetched, FetchedRows } from './fetched';
import { type Entry, listEntries } from './sections';

interface FetchedListProps<Row>
  extends FetchedStates,
    Pick<
      FlashListProps<Row>,
      | 'renderScrollComponent'
      | 'onScroll'
      | 'extraData'
      | 'ListHeaderComponent'
      | 'maintainVisibleContentPosition'
      | 'onEndReachedThreshold'
      | 'style'
      | 'testID'
    > {
  list: FetchedRows<Row>;
  renderRow: (row: Row) => ReactElement;
  /** By default the row's `id`. */
  getKey?: (row: Row) => string | number;
  /** Names the section that a row belongs to; each begins with its name. */
  getSection?: (row: Row) => string;
  renderSection?: (section: string) => ReactElement;
  hasStickySections?: boolean;
  /** Keeps the last row clear of a button that floats over the list. */
  isBelowButton?: boolean;
  /** A search box on top, which stays while what it asks for loads. */
  search?: TextFieldProps;
}

/**
 * A share of the visible height: in a list 600 high, the next page is asked for 120 before the
 * end.
 */
const NEAR_END = 0.2;

/**
 * The cast checks nothing: rows without an id need their own getKey, or they would all get the key
 * "undefined".
 */
const getId = (row: unknown) => (row as { id: string | number }).id;

/** Draws what `useFetchedList` tells, or a `useFetched` that gives a list. */
export function FetchedList<Row>(props: FetchedListProps<Row>) {
  const { list, search, skeleton, empty, failed } = props;
  const fetched: Fetched<readonly Row[]> = list;
  // Starts with the caller's value and then follows the typing, even if the caller passes no value
  // on.
  const [searchText, setSearchText] = useState(search?.value ?? '');

  // Must come after the spread search props below, or the caller's handler would replace it and
  // the list would keep its old key.
  function changeSearch(text: string) {
    setSearchText(text);
    search?.onChangeText?.(text);
  }
  // The empty page sits in a scroll view of its own, so that it can be pulled to refresh without
  // any rows.
  return (
    <View style={styles.fill}>
      {search && (
        <ResponsiveContainer noPadding style={styles.search}>
          <TextField
            clearable
            iconName={QvIcons.ActionSearch}
            {...search}
            onChangeText={changeSearch}
          />
        </ResponsiveContainer>
      )}
      <FetchedView
        fetched={fetched}
        skeleton={skeleton}
        failed={failed}
        empty={
          empty && (
            <StretchedScrollView
              loading={list.isRefreshing}
              onRefresh={list.refresh}
              contentContainerStyle={styles.grow}
            >
              {empty}
            </StretchedScrollView>
          )
        }
      >
        {(rows) => (
          // What is found begins at the top. And a list that got shorter would fail over rows that went.
          <Rows key={searchText} {...props} rows={rows} />
        )}
      </FetchedView>
    </View>
  );
}

/** Rows pass below one that stays on top. */
const drawSection = (section: string) => (
  <View style={styles.section}>
    <ListSectionHeader>{section}</ListSectionHeader>
  </View>
);

/**
 * The props renamed with an underscore are taken out here so that they don't reach the recycling
 * list with the rest.
 */
function Rows<Row>({
  list,
  rows,
  renderRow,
  getKey = getId,
  getSection,
  renderSection = drawSection,
  hasStickySections = false,
  isBelowButton = false,
  onScroll,
  onEndReachedThreshold = NEAR_END,
  search: _search,
  skeleton: _skeleton,
  empty: _empty,
  failed: _failed,
  ...rest
}: FetchedListProps<Row> & { rows: readonly Row[] }) {
  const ref = useRef<FlashListRef<Entry<Row>>>(null);
  const kept = useKeptPosition(ref);
  const maxWidth = useReadableWidth();
  // A string among the entries is a section and anything else a row, so a row must not be a string
  // itself: it would be drawn as a header and left out of what onSee gets.
  const { entries, sectionIndexes } = listEntries(rows, getSection);
  const { nextPage, loadNextPage, onSee } = list;

  // The outer view stays while the list is hidden, so its layout can still be measured. The rest
  // is spread first, so the props set here win over it. A next page is loaded by scrolling only
  // while there is 'more'; after a failure it takes the link in the footer.
  return (
    <View style={styles.fill} onLayout={kept.onLayout}>
      {!kept.isHidden && (
        <RecyclingList
          {...(rest as object)}
          ref={ref}
          data={entries}
          renderItem={({ item }) =>
            typeof item === 'string' ? (
              // The one that stays on top is drawn over the list's whole width.
              <ResponsiveContainer noPadding>{renderSection(item)}</ResponsiveContainer>
            ) : (
              renderRow(item)
            )
          }
          getItemType={(entry) => (typeof entry === 'string' ? 'section' : 'row')}
          keyExtractor={(entry) =>
            typeof entry === 'string' ? `section ${entry}` : String(getKey(entry))
          }
          stickyHeaderIndices={hasStickySections ? sectionIndexes : undefined}
          {...kept.start}
          onScroll={(event) => {
            // Both need the event: the first for the kept position, the second for the caller.
            kept.onScroll?.(event);
            onScroll?.(event);
          }}
          onViewableItemsChanged={
            onSee &&
            (({ viewableItems }) =>
              onSee(viewableItems.flatMap(({ item }) => (typeof item === 'string' ? [] : item))))
          }
          onRefresh={list.refresh}
          refreshing={list.isRefreshing}
          onEndReached={nextPage === 'more' ? loadNextPage : undefined}
          onEndReachedThreshold={onEndReachedThreshold}
          ListFooterComponent={<ListEnd list={list} space={isBelowButton ? 22 : 6} />}
          contentContainerStyle={{ width: '100%', maxWidth, marginHorizontal: 'auto' }}
          // Not "keyboardDismissMode": in a browser that takes the focus at every scroll, whoever caused it.
          onScrollBeginDrag={() => Keyboard.dismiss()}
          keyboardShouldPersistTaps="handled"
        />
      )}
    </View>
  );
}

interface ListEndProps<Row> {
  list: FetchedRows<Row>;
  /** Below the last row, in steps of 4 px. */
  space: number;
}

/**
 * Depends on the next page alone: a link after a failure, a spinner as long as more can come, and
 * otherwise free space.
 */
function ListEnd<Row>({ list: { nextPage, loadNextPage }, space }: ListEndProps<Row>) {
  if (nextPage === 'failed') {
    return (
      <View style={styles.retry}>
        <QvLink onPress={loadNextPage}>{loc.t('try_again_generic')}</QvLink>
      </View>
    );
  }
  // Not full, since the spinner would otherwise try to fill its parent.
  if (nextPage === 'more') return <QvSpinner full={false} size={QvSpinnerSizes.lg} />;
  // With 4 px a step, 22 leaves 88 px for a floating button and 6 leaves 24 px.
  return <QvSpacer size={space} />;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
  search: { paddingHorizontal: 16, paddingBottom: 16 },
  section: { backgroundColor: palette.white },
  retry: { alignItems: 'center', padding: 16 },
});
