import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useRef, useState } from 'react';

import { useOnChange } from '@/core/effects';
import { useTryingAgain } from '@/store/freshness/useTryingAgain';

interface Request<Data, Variables> {
  client: ApolloClient;
  document: TypedDocumentNode<Data, Variables>;
  /** Of the first page. */
  variables: Variables;
}

interface Page<Data, Variables> {
  /** What is asked in place of the first page's variables. */
  next: Partial<Variables>;
  /** The last one. */
  answer?: Data;
  state: 'loading' | 'failed' | 'ready' | 'old';
}

/** Names the page after an answer. */
type GetNext<Data, Variables> = (last: Data) => Partial<Variables> | undefined;

/**
 * The pages after the first, as they were answered. The store doesn't keep them: watching thousands of
 * records there would fill the memory. Where one may have changed, its page is old, and is asked for anew
 * when the user looks at it.
 */
export function useFurtherPages<Data, Variables extends OperationVariables>({
  client,
  document,
  variables,
}: Request<Data, Variables>) {
  const question = JSON.stringify(variables);
  const pages = useRef<Page<Data, Variables>[]>([]);
  const [shown, setShown] = useState({ question, pages: [] as Page<Data, Variables>[] });

  const show = () => setShown({ question, pages: [...pages.current] });

  function drop() {
    if (pages.current.length === 0) return;
    pages.current = [];
    show();
  }
  useOnChange(question, drop);

  /** Gives nothing where that fails. */
  async function fetchPage(next: Partial<Variables>) {
    const request = { query: document, variables: { ...variables, ...next } };
    // A message would lie on the list's end, which offers another try.
    const options = { ...request, fetchPolicy: 'no-cache', context: { isQuiet: true } };
    return client.query(options as never).then(
      ({ data }) => data as Data | undefined,
      () => undefined,
    );
  }

  async function ask(page: Page<Data, Variables>) {
    const hadFailed = page.state === 'failed';
    page.state = 'loading';
    if (hadFailed) show();
    await update(page);
  }

  /** What shows stays until the answer comes. */
  async function update(page: Page<Data, Variables>) {
    const answer = await fetchPage(page.next);
    // The list has begun anew meanwhile.
    if (!pages.current.includes(page)) return;
    page.answer = answer ?? page.answer;
    page.state = answer ? 'ready' : 'failed';
    show();
  }

  /** Asks for each page once, and again for one that has failed. */
  function load(first: Data, getNext: GetNext<Data, Variables>) {
    const last = pages.current.at(-1);
    if (last?.state === 'loading') return;
    if (last?.state === 'failed') return void ask(last);
    const next = getNext(last?.answer ?? first);
    if (!next) return;
    const page: Page<Data, Variables> = { next, state: 'loading' };
    pages.current.push(page);
    ask(page);
  }

  function age() {
    for (const page of pages.current) if (page.state === 'ready') page.state = 'old';
  }

  /** Asks anew for the old pages that the test picks by their answers. */
  const renew = (isNeeded: (answer: Data) => boolean | undefined) =>
    Promise.all(
      pages.current
        .filter(({ state, answer }) => answer && isOutOfDate(state) && isNeeded(answer))
        .map(ask),
    );

  /** For pages that are found by the one before: those there are show until as many have come anew. */
  async function follow(first: Data, getNext: GetNext<Data, Variables>) {
    if (pages.current.length === 0) return;
    const before = [...pages.current];
    pages.current = before;
    const renewed: Page<Data, Variables>[] = [];
    for (let last: Data | undefined = first; last && renewed.length < before.length; ) {
      const next = getNext(last);
      if (!next) break;
      last = await fetchPage(next);
      if (pages.current !== before) return;
      if (last) renewed.push({ next, answer: last, state: 'ready' });
    }
    pages.current = renewed;
    show();
  }

  const current = shown.question === question ? shown.pages : [];
  const last = current.at(-1);
  const hasFailed = last?.state === 'failed';
  useTryingAgain(hasFailed, async () => last && update(last));

  return {
    answers: current.flatMap(({ answer }) => answer ?? []),
    hasFailed,
    load,
    age,
    renew,
    follow,
    drop,
  };
}

const isOutOfDate = (state: Page<unknown, unknown>['state']) =>
  state === 'old' || state === 'failed';
