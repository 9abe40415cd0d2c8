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

/** The pages after the first: each is watched for itself, so that a record changed here shows there. */
export function useFurtherPages<Data, Variables extends OperationVariables>({
  client,
  document,
  variables,
}: Request<Data, Variables>) {
  const question = JSON.stringify(variables);
  const watched = useRef<Watched<Data>[]>([]);
  const [shown, setShown] = useState({ question, results: [] as ObservableQuery.Result<Data>[] });

  const update = () =>
    setShown({ question, results: watched.current.map(({ query }) => query.getCurrentResult()) });

  function drop() {
    if (watched.current.length === 0) return;
    for (const { stop } of watched.current) stop();
    watched.current = [];
    update();
  }
  useOnChange(question, () => drop);

  /** Asks for each page once, and again for one that has failed. */
  function load(first: Data, getNext: (last: Data) => Partial<Variables> | undefined) {
    const last = watched.current.at(-1)?.query;
    const result = last?.getCurrentResult();
    if (result?.loading) return;
    if (result?.error) {
      last?.refetch().catch(() => undefined);
      return;
    }
    const next = getNext((result?.data as Data | undefined) ?? first);
    if (!next) return;
    const query = client.watchQuery({
      query: document,
      variables: { ...variables, ...next },
      ...(getFetchPolicy(document) === 'no-cache'
        ? { fetchPolicy: 'no-cache' }
        : { fetchPolicy: 'network-only', nextFetchPolicy: 'cache-first' }),
      notifyOnNetworkStatusChange: true,
    } as never) as ObservableQuery<Data>;
    const page: Watched<Data> = { query, stop: () => undefined };
    watched.current.push(page);
    const subscription = query.subscribe(update);
    page.stop = () => subscription.unsubscribe();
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
    drop,
  };
}
