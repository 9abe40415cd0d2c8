import { useRef, useState } from 'react';

import type { FetchedRows } from '@/components/fetched/fetched';
import { useFetchedList } from '@/components/fetched/useFetchedList';
import { useOnChange } from '@/core/effects';
import { GET_PATIENTS_LIST } from '@/store/patients/queries';
import type { PatientRow } from '@/store/patients/types';

import { matchesSearch } from './matchesSearch';

const DEFAULT_PAGE_SIZE = 20;

interface PatientFilter {
  /** Only who can be seen there. */
  scheduleId?: number;
  /** Without the deceased and those who are no patients any more. */
  onlyActive?: boolean;
}

/** The practice's patients, page by page, with a search that the server does. */
export function useGetPatients({ scheduleId, onlyActive = false }: PatientFilter = {}) {
  const [search, setSearch] = useState({ text: '', atHand: [] as readonly PatientRow[] });
  const fetched = useFetchedList(GET_PATIENTS_LIST, {
    variables: {
      pageNumber: 1,
      pageSize: DEFAULT_PAGE_SIZE,
      orderBy: 'firstName',
      filter: search.text,
      scheduleId,
    },
    getPage: ({ getPatientsList: answer }) => {
      const { page, pageNumber, pagesAmount, total } = answer ?? {};
      const current = pageNumber ?? 1;
      return {
        rows: page,
        next: current < (pagesAmount ?? 0) && { pageNumber: current + 1 },
        total,
      };
    },
  });
  const active = useActive(fetched, onlyActive);
  const patients = withMeanwhile(active, search);

  const setSearchText = (text: string) =>
    setSearch({ text, atHand: search.text ? search.atHand : (active.data ?? []) });

  return { patients, searchText: search.text, setSearchText };
}

/** The server pages all patients alike: one page may bring none who is active, and then the next one follows. */
function useActive(fetched: FetchedRows<PatientRow>, onlyActive: boolean): FetchedRows<PatientRow> {
  const { data: all, nextPage, loadNextPage } = fetched;
  const active = onlyActive ? all?.filter(({ patientStatus }) => !patientStatus) : all;
  const countBefore = useRef(0);

  useOnChange(all?.length, () => {
    if (active?.length === countBefore.current) loadNextPage?.();
    countBefore.current = active?.length ?? 0;
  });
  if (!active) return fetched;
  const isEmpty = active.length === 0 && nextPage === 'none';
  return { ...fetched, status: isEmpty ? 'empty' : 'ready', data: active };
}

interface Search {
  text: string;
  /** Who was listed before the search began. */
  atHand: readonly PatientRow[];
}

/** Who matches of those at hand shows at once, until the answer comes. */
function withMeanwhile(fetched: FetchedRows<PatientRow>, { text, atHand }: Search) {
  if (fetched.status !== 'loading' || !text) return fetched;
  const data = atHand.filter((patient) => matchesSearch(patient, text)).slice(0, DEFAULT_PAGE_SIZE);
  const shown: FetchedRows<PatientRow> = { ...fetched, status: 'ready', data, nextPage: 'more' };
  return data.length > 0 ? shown : fetched;
}
