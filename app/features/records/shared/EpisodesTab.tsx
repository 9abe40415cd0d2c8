/*
 * Shows a patient's episodes as a paged list with a filter above it. The filter lives in this
 * component's state and goes into the query's variables, so a change in it asks for a different
 * list. Rights decide whether the cards and the empty page offer writing. The same top block is
 * drawn in every state of the list, which keeps the filter within reach when nothing was found or
 * the request failed.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { trackEvent } from '@/analytics';
import { FailedPage } from '@/components/fetched/FailedPage';
import { FetchedList } from '@/components/fetched/FetchedList';
import { useFetchedList } from '@/components/fetched/useFetchedList';
import { QvSpinner } from '@/components/QvSpinner';
import { Background } from '@/components/views/Background';
import { useTabScroll } from '@/features/patients/shared/TabScrollView';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_EPISODE_CREATE } from '@/navigation/screens/records';
import { GET_EPISODE_HISTORY } from '@/store/records/queries';
import { KeptText } from '../editor/KeptText';
import { EpisodeCard } from '../episodes/EpisodeCard';
import { EpisodeFilter, type EpisodeListFilter } from '../episodes/EpisodeFilter';
import { NoEpisodes } from '../episodes/NoEpisodes';
import { useEpisodeRights } from '../useEpisodeRights';

/**
 * Also the sign of a further page: a full page asks for another, a shorter one ends the list. With
 * 30 episodes, pages 0 and 1 are full and an empty page 2 ends it.
 */
const PAGE_SIZE = 15;
/**
 * Newest first and no field chosen; both the starting filter and what clearing returns to.
 */
const UNFILTERED: EpisodeListFilter = { order: 'desc' };

interface EpisodesTabProps {
  patient: { id: number; ownerId?: number | null };
}

/** All that doctors have written down about a patient. */
export function EpisodesTab({ patient: { id: patientId, ownerId } }: EpisodesTabProps) {
  const { topSpace, onScroll } = useTabScroll();
  const { canWrite } = useEpisodeRights(ownerId);
  const [filter, setFilter] = useState(UNFILTERED);

  // These variables ask for page 0, so a list under a new filter starts from its beginning.
  const params = { pageNumber: 0, pageSize: PAGE_SIZE, ...filter };
  const list = useFetchedList(GET_EPISODE_HISTORY, {
    variables: { patientId, params },
    // The next page keeps the order and filter of this one and changes only its number, counted
    // from the answer: pageNumber 0 leads to 1. A missing page gives no rows and no next page.
    getPage: ({ getEpisodeHistory: answer }) => ({
      rows: answer?.page,
      next: answer?.page?.length === PAGE_SIZE && {
        params: { ...params, pageNumber: (answer.pageNumber ?? 0) + 1 },
      },
    }),
  });

  // Resets the order as well as the chosen field. It is offered only when a field is chosen, since
  // the order alone cannot empty a list.
  function clearFilter() {
    trackEvent('ehrEpisodes', 'cleanFilter');
    setFilter(UNFILTERED);
  }
  const create = () => openScreenWithPush(SCREEN_KEY_EPISODE_CREATE, { patientId });

  // The padding keeps the content clear of what lies over the top of the tab. The list takes this
  // block as its header, while the skeleton, failed and empty views have to include it themselves.
  const top = (
    <View style={{ paddingTop: topSpace }}>
      <KeptText patientId={patientId} />
      <EpisodeFilter patientId={patientId} filter={filter} onChange={setFilter} />
    </View>
  );
  return (
    <Background testID="episodes-tab">
      <FetchedList
        list={list}
        onScroll={onScroll}
        ListHeaderComponent={top}
        skeleton={
          <>
            {top}
            <QvSpinner />
          </>
        }
        failed={
          list.status === 'failed' && (
            <>
              {top}
              <FailedPage failure={list.failure} onRetry={list.refresh} />
            </>
          )
        }
        empty={
          <>
            {top}
            <NoEpisodes
              onClearFilter={filter.customFieldId ? clearFilter : undefined}
              onCreate={canWrite ? create : undefined}
            />
          </>
        }
        renderRow={(episode) => (
          <EpisodeCard
            key={episode.id}
            episode={episode}
            patientId={patientId}
            canWrite={canWrite}
          />
        )}
      />
    </Background>
  );
}
