import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useRef } from 'react';

import { useOnChange } from '@/core/effects';

import type { FetchedRows } from './fetched';
import { type FetchOptions, useRequest } from './useFetched';
import { useFurtherPages } from './useFurtherPages';
import { useOutcome } from './useOutcome';

export interface Page<Row, Variables> {
  rows?: readonly Row[] | null;
  /** The variables that differ for the next page: its number or token. None after the last page. */
  next?: Partial<Variables> | false | null;
}

interface FetchedListOptions<Data, Variables, Row> extends FetchOptions<Variables> {
  /** Finds the rows in an answer, and what to ask for the next ones. */
  getPage: (data: Data) => Page<Row, Variables>;
  /** Tells rows apart, since a page may repeat some of the one before; by default their `id`. */
  getKey?: (row: Row) => unknown;
}

const getId = (row: unknown) => (row as { id?: unknown }).id;

/** A list that comes in pages, as `FetchedList` draws it. */
export function useFetchedList<Data, Variables extends OperationVariables, Row>(
  document: TypedDocumentNode<Data, Variables>,
  { getPage, getKey = getId, ...options }: FetchedListOptions<Data, NoInfer<Variables>, Row>,
): FetchedRows<Row> {
  const { outcome, query } = useRequest(document, { ...options, askAnew: update });
  const variables = options.variables ?? ({} as Variables);
  const further = useFurtherPages({ client: query.client, document, variables });
  const seen = useRef(new Set<unknown>());

  const renewSeen = () =>
    further.renew((answer) => getPage(answer).rows?.some((row) => seen.current.has(getKey(row))));

  /**
   * Without a sign, for the first page and for what the user sees; for other pages once they are seen. The
   * list keeps its place.
   */
  function update(repeat: () => Promise<unknown>): Promise<unknown> {
    further.age();
    return Promise.allSettled([repeat(), renewSeen()]);
  }

  /** The list begins anew. */
  async function refetch() {
    await outcome.refetch();
    further.drop();
  }

  const first = useOutcome(
    { ...outcome, refetch },
    {
      question: variables,
      select: (data) => (getPage(data).rows ? data : undefined),
      isEmpty: (data) => getPage(data).rows?.length === 0,
    },
  );
  // A token names the row that it follows: after another one the pages no longer join.
  useOnChange(first.data && JSON.stringify(getPage(first.data).next), () => {
    if (first.data) void further.follow(first.data, getNext);
  });
  if (first.status === 'loading' || first.status === 'failed') return first;

  const firstAnswer = first.data as Data;
  const answers = [firstAnswer, ...further.answers];
  const rows = answers.flatMap((answer) => getPage(answer).rows ?? []);
  const hasNext = Boolean(getNext(answers.at(-1) ?? firstAnswer));

  /** An empty page is the last one, whatever it says itself. */
  function getNext(answer: Data) {
    const { rows, next } = getPage(answer);
    return rows?.length ? next || undefined : undefined;
  }

  return {
    ...first,
    data: withoutRepeated(rows, getKey),
    nextPage: further.hasFailed ? 'failed' : hasNext ? 'more' : 'none',
    loadNextPage: () => further.load(firstAnswer, getNext),
    onSee(rows) {
      seen.current = new Set(rows.map(getKey));
      renewSeen();
    },
  };
}

function withoutRepeated<Row>(rows: readonly Row[], getKey: (row: Row) => unknown) {
  const known = new Set<unknown>();
  return rows.filter((row) => {
    const key = getKey(row);
    const isRepeated = key !== undefined && known.has(key);
    known.add(key);
    return !isRepeated;
  });
}
