import type {
  ApolloClient,
  ObservableQuery,
  OperationVariables,
  TypedDocumentNode,
} from '@apollo/client';
import { useRef, useState } from 'react';

import { useOnChange } from '@/core/effects';
import { getFetchPolicy } from '@/store/freshness';

interface Request<Data, Variables> {
  client: ApolloClient;
  document: TypedDocumentNode<Data, Variables>;
  /** Of the first page. */
  variables: Variables;
}

interface Watched<Data> {
  query: ObservableQuery<Data>;
  stop: () => void;
}

const ASKED = 'network-only';
const KEPT = 'cache-first';
const NOT_KEPT = 'no-cache';

/** Names the page after an answer. */
type GetNext<Data, Variables> = (last: Data) => Partial<Variables> | undefined;

/** The pages after the first: each is watched for itself, so that a record changed here shows there. */
export function useFurtherPages<Data, Variables extends OperationVariables>({
  client,
  document,
  variables,
}: Request<Data, Variables>) {
  const question = JSON.stringify(variables);
  const isKept = getFetchPolicy(document) !== NOT_KEPT;
  const watched = useRef<Watched<Data>[]>([]);
  const renewal = useRef<symbol>(undefined);
  const [shown, setShown] = useState({ question, results: [] as ObservableQuery.Result<Data>[] });

  const update = () =>
    setShown({ question, results: watched.current.map(({ query }) => query.getCurrentResult()) });

  function drop() {
    renewal.current = undefined;
    if (watched.current.length === 0) return;
    for (const { stop } of watched.current) stop();
    watched.current = [];
    update();
  }
  useOnChange(question, () => drop);

  function watch(next: Partial<Variables>, policies: object) {
    const query = client.watchQuery({
      query: document,
      variables: { ...variables, ...next },
      ...policies,
      notifyOnNetworkStatusChange: true,
    } as never) as ObservableQuery<Data>;
    const page: Watched<Data> = { query, stop: () => undefined };
    watched.current.push(page);
    const subscription = query.subscribe(update);
    page.stop = () => subscription.unsubscribe();
  }

  /** Asks for each page once, and again for one that has failed. */
  function load(first: Data, getNext: GetNext<Data, Variables>) {
    if (renewal.current) return;
    const last = watched.current.at(-1)?.query;
    const result = last?.getCurrentResult();
    if (result?.loading) return;
    if (result?.error) {
      last?.refetch().catch(() => undefined);
      return;
    }
    const next = getNext((result?.data as Data | undefined) ?? first);
    if (!next) return;
    watch(next, isKept ? { fetchPolicy: ASKED, nextFetchPolicy: KEPT } : { fetchPolicy: NOT_KEPT });
  }

  /** For pages that are found by the one before: as many as there are, which show until then. */
  async function renew(first: Data, getNext: GetNext<Data, Variables>) {
    const count = watched.current.length;
    if (count === 0) return;
    const own = Symbol();
    renewal.current = own;
    const pages: Partial<Variables>[] = [];
    try {
      for (let last = first; pages.length < count; ) {
        const next = getNext(last);
        if (!next) break;
        const { data } = await client.query({
          query: document,
          variables: { ...variables, ...next },
          fetchPolicy: isKept ? ASKED : NOT_KEPT,
        } as never);
        if (renewal.current !== own) return;
        pages.push(next);
        last = data as Data;
      }
    } catch {
      // The end of the list asks for them again.
    }
    if (renewal.current !== own) return;
    drop();
    for (const next of pages) watch(next, { fetchPolicy: isKept ? KEPT : NOT_KEPT });
    update();
  }

  /** Asks anew for the pages that the test picks by their answers. */
  const refetch = (isOld: (answer: Data) => boolean) =>
    Promise.allSettled(
      watched.current
        .filter(({ query }) => {
          const { data } = query.getCurrentResult();
          return data && isOld(data as Data);
        })
        .map(({ query }) => query.refetch()),
    );

  const results = shown.question === question ? shown.results : [];
  const last = results.at(-1);
  return {
    answers: results.flatMap(({ data }) => (data ? [data as Data] : [])),
    pending: last?.loading ? ('loading' as const) : last?.error && ('failed' as const),
    load,
    refetch,
    renew,
    drop,
  };
}
