/*
 * Shows FetchedList in its states with made-up rows instead of a server. Rows supplies the
 * defaults and a box of fixed height, the samples override the list they pass, and Paged plays a
 * server with pages.
 */
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';

import { FetchedList } from '@/components/fetched/FetchedList';
import type { FetchedRows } from '@/components/fetched/fetched';
import { Empty } from '@/components/views/Empty';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemTitle } from '@/design-system/list/listItemTexts';

import { Sample } from '../Sample';

interface Row {
  id: number;
  name: string;
}

/**
 * Ids run from 0 to 59, and the name of each row ends in its id.
 */
const allRows = Array.from({ length: 60 }, (_, id) => ({ id, name: `Patient ${id}` }));
/**
 * Spread into each list here: refreshing resolves at once and changes nothing.
 */
const refreshing = { isRefreshing: false, refresh: async () => undefined };

/**
 * The rest is spread last, so a caller can replace the row, the empty view or anything else set
 * before it.
 */
function Rows({ list, ...rest }: Partial<ComponentProps<typeof FetchedList<Row>>>) {
  return (
    <View style={{ height: 300 }}>
      <FetchedList
        list={list ?? { status: 'ready', data: allRows, ...refreshing }}
        renderRow={({ name }) => (
          <ListItem>
            <ListItemTitle>{name}</ListItemTitle>
          </ListItem>
        )}
        empty={<Empty iconName="human-user" message="No patient has this name" />}
        {...rest}
      />
    </View>
  );
}

/** Its second page fails once. */
function Paged() {
  const [pages, setPages] = useState(1);
  const [hasFailed, setHasFailed] = useState(false);
  // Starts with 12 rows. The first load only sets hasFailed, which turns nextPage to "failed"; the
  // next one shows 24 rows. At page 5 all 60 rows are out and nextPage is "none".
  const list: FetchedRows<Row> = {
    status: 'ready',
    data: allRows.slice(0, pages * 12),
    ...refreshing,
    nextPage: pages === 5 ? 'none' : pages === 1 && hasFailed ? 'failed' : 'more',
    // hasFailed is never reset, so each later load succeeds.
    loadNextPage: () => (hasFailed ? setPages(pages + 1) : setHasFailed(true)),
  };
  return <Rows list={list} testID="paged" />;
}

export function FetchedLists() {
  const [text, setText] = useState('');
  // The match is case-sensitive, and an empty text keeps all rows. Sections go by tens: id 37
  // falls under "From 30".
  const found = allRows.filter(({ name }) => name.includes(text));
  return (
    <>
      <Sample title="Sections that stay on top, and a search">
        <Rows
          list={{ status: found.length > 0 ? 'ready' : 'empty', data: found, ...refreshing }}
          search={{ placeholder: 'Search', onChangeText: setText, testID: 'search' }}
          getSection={({ id }) => `From ${Math.floor(id / 10) * 10}`}
          hasStickySections
          testID="sections"
        />
      </Sample>
      <Sample title="Next page, after one that failed">
        <Paged />
      </Sample>
      <Sample title="Loading, failed">
        <Rows list={{ status: 'loading', ...refreshing }} />
        <Rows list={{ status: 'failed', failure: new Error(), ...refreshing }} />
      </Sample>
    </>
  );
}
