import { useState } from 'react';

import { useQuery } from '@/store';
import { GET_PATIENTS_LIST } from '@/store/patients/queries';
import type { PatientListPage, PatientRow } from '@/store/patients/types';

const FIRST_PAGE_NUMBER = 1;
const DEFAULT_PAGE_SIZE = 20;

type Answer = { getPatientsList: PatientListPage<PatientRow> | null };

/** The newest page's numbers with all the rows so far. */
function addPage(previous: Answer | null, next: Answer) {
  const [before, added] = [previous?.getPatientsList, next.getPatientsList];
  if (!before || !added) return previous;
  return { getPatientsList: { ...added, page: [...(before.page ?? []), ...(added.page ?? [])] } };
}

/** The practice's patients whose data match the search text, page by page. */
export function useGetPatients() {
  const [searchText, setSearchText] = useState('');
  const variables = {
    pageNumber: FIRST_PAGE_NUMBER,
    pageSize: DEFAULT_PAGE_SIZE,
    orderBy: 'firstName',
    filter: searchText,
  };
  const { data, loading, error, refetch, fetchMore, observable } = useQuery(GET_PATIENTS_LIST, {
    variables,
    notifyOnNetworkStatusChange: true,
  });
  const { page, pageNumber, pagesAmount } = data?.getPatientsList ?? {};
  const current = pageNumber ?? FIRST_PAGE_NUMBER;
  const hasMore = current < (pagesAmount ?? 0);

  function loadMore() {
    if (!hasMore || loading) return;
    const next = { ...variables, pageNumber: current + 1 };
    // By the time the page comes, the list may show what another text has found.
    const updateQuery = (shown: Answer | null, { fetchMoreResult }: { fetchMoreResult: Answer }) =>
      observable.variables.filter === searchText ? addPage(shown, fetchMoreResult) : shown;
    // The end of the list asks again.
    fetchMore({ variables: next, updateQuery: updateQuery as never }).catch(() => undefined);
  }

  return {
    patients: page ?? [],
    loading,
    error,
    refetch: () => refetch().catch(() => undefined),
    hasMore,
    loadMore,
    hasSearchText: searchText !== '',
    setSearchText,
  };
}
