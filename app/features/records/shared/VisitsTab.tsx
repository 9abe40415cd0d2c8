/*
 * Shows a patient's visits in sections, built from two requests around one moment. One request
 * brings the first visit after that moment, the other pages backwards through those before it.
 * Both are joined into one state, and once they are ready listVisitRows turns them into rows with
 * their sections. Paging concerns the past alone, so those parts of the list are handed through
 * from that request.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FailedPage } from '@/components/fetched/FailedPage';
import { FetchedList } from '@/components/fetched/FetchedList';
import type { FetchedRows } from '@/components/fetched/fetched';
import { fetchedTogether } from '@/components/fetched/fetchedTogether';
import { useFetched } from '@/components/fetched/useFetched';
import { useFetchedList } from '@/components/fetched/useFetchedList';
import { Background } from '@/components/views/Background';
import { getISOString } from '@/core/dates';
import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { Roboto } from '@/design-system/ScaledText';
import { useTabScroll } from '@/features/patients/shared/TabScrollView';
import { GET_PATIENT_VISITS } from '@/store/patients/visitQueries';

import { useEpisodeRights } from '../useEpisodeRights';
import { listVisitRows, type VisitRow } from '../visits/rows';
import { type HistoryPatient, VisitItem } from '../visits/VisitItem';

/**
 * A page with exactly this many visits is taken to have a successor; 10 or fewer end the history.
 */
const PAGE_SIZE = 11;

interface VisitsTabProps {
  patient: HistoryPatient;
  /** The visit that the user came from. */
  eventId?: number;
}

/** The patient's next visit, today's, and all before. */
export function VisitsTab({ patient, eventId }: VisitsTabProps) {
  const { id: patientId, ownerId } = patient;
  const { topSpace, onScroll } = useTabScroll();
  // Read once here and passed to the rows, so they don't each have to work out the same rights.
  const rights = useEpisodeRights(ownerId);
  // One moment for all requests: otherwise visits would change their section, or be missed, on the way.
  const [opened] = useState(() => new Date());
  // Stays the same between renders; a new time each time would change the variables of both
  // requests.
  const moment = getISOString({ date: opened });

  // Ascending order with a page of one gives the nearest visit to come. Cancelled visits are left
  // out here, while the request for the past does not ask for that.
  const next = useFetched(GET_PATIENT_VISITS, {
    variables: {
      patientId,
      extraArgs: {
        page: 0,
        pageSize: 1,
        newerThan: moment,
        notCanceled: true,
        orderingDirection: 'asc',
      },
    },
    select: ({ patientVisits }) => patientVisits?.page ?? undefined,
  });
  // The constant assertion keeps 'desc' a literal type instead of a plain string.
  const extraArgs = {
    page: 0,
    pageSize: PAGE_SIZE,
    olderThan: moment,
    orderingDirection: 'desc',
  } as const;
  const past = useFetchedList(GET_PATIENT_VISITS, {
    variables: { patientId, extraArgs },
    // The next page repeats olderThan, so visits that begin while the user scrolls cannot shift
    // the pages.
    getPage: ({ patientVisits: answer }) => ({
      rows: answer?.page,
      next: answer?.page?.length === PAGE_SIZE && {
        extraArgs: { ...extraArgs, page: (answer.pageNumber ?? 0) + 1 },
      },
    }),
  });

  const fetched = fetchedTogether({ next, past });
  // Until both requests are ready their joined state goes through unchanged, so the list can show
  // loading or failure. When ready, the rows are built with the same moment that the requests
  // used, and its day is what counts as today.
  const list: FetchedRows<VisitRow> =
    fetched.status === 'ready'
      ? {
          ...fetched,
          data: listVisitRows(fetched.data.next ?? [], fetched.data.past, opened),
          nextPage: past.nextPage,
          loadNextPage: past.loadNextPage,
          // Turns rows back into visits for the past list. The row that says there is none today
          // has no visit, and the empty array drops it.
          onSee: (rows) => past.onSee?.(rows.flatMap(({ visit }) => visit ?? [])),
        }
      : fetched;

  // An empty block as high as the space that the tab's header needs; the failed view repeats it
  // because it replaces the list.
  const top = <View style={{ height: topSpace }} />;
  return (
    <Background testID="visits-tab">
      <FetchedList
        list={list}
        onScroll={onScroll}
        ListHeaderComponent={top}
        failed={
          list.status === 'failed' && (
            <>
              {top}
              <FailedPage failure={list.failure} onRetry={list.refresh} />
            </>
          )
        }
        getSection={({ section }) => section}
        renderRow={({ visit }) =>
          visit ? (
            <VisitItem
              visit={visit}
              patient={patient}
              rights={rights}
              isOrigin={visit.id === eventId}
            />
          ) : (
            <Roboto color="gray600" align="center" style={styles.none}>
              {loc.t('no_todays_appointments')}
            </Roboto>
          )
        }
      />
    </Background>
  );
}

const styles = StyleSheet.create({
  none: { padding: 16, backgroundColor: palette.white },
});
