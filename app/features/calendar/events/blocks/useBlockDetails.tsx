/*
 * Gathers what the details of a block show and do. The block comes from a query by id and the
 * doctor's schedules from a second one; the block's schedule ids are matched against these to get
 * names and addresses. The result fits the shared event view, and its loading state covers both
 * queries as well as the wait after a save. Deletion runs through useEventDeletion, with optional
 * callbacks from the row that opened the sheet.
 */
import { trackEvent } from '@/analytics';
import type { SwitchView } from '@/components/sheets/frames/NavigationContainer';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { loc } from '@/core/localisation';
import { getEventDateText } from '@/features/calendar/shared/eventTexts';
import { useMutation, useQuery } from '@/store';
import type { Schedule } from '@/store/schedules/types';
import { useGetSchedules } from '@/store/schedules/useGetSchedules';

import { type Block, DELETE_BLOCK, GET_BLOCK } from '../../requests/blocks';
import type { EventItem } from '../details/EventDetails';
import { useFailedDetails } from '../details/useFailedDetails';
import { useShowSkeleton } from '../details/useShowSkeleton';
import { useEventDeletion } from '../useEventDeletion';
import { BLOCK_FORM } from '../views';
import { BlockedSchedules } from './BlockedSchedules';

export interface BlockDetailsProps {
  id?: number;
  switchView: SwitchView;
  /** How long the details wait for the server after a save, in ms. */
  delay?: number;
  /** Of the row that opened the sheet. */
  onStartDeletion?: () => void;
  onFinishDeletion?: () => void;
}

export function useBlockDetails({
  id,
  switchView,
  delay,
  onStartDeletion,
  onFinishDeletion,
}: BlockDetailsProps) {
  // The query is skipped without an id, so the 0 merely satisfies the type of the variables.
  const event = useQuery(GET_BLOCK, { variables: { id: id ?? 0 }, skip: !id });
  const failed = useFailedDetails(SHEETS_IDS.BLOCK, event);
  const { schedules = [], error: schedulesError } = useGetSchedules();
  // A failed schedules query ends the wait too: the block is then shown without its place.
  const areSchedulesLoading = schedules.length === 0 && !schedulesError;
  const isJustSaved = useShowSkeleton(delay);
  const { action: sendDeletion } = useMutation(DELETE_BLOCK);
  const { isDeleting, deleteEvent } = useEventDeletion(SHEETS_IDS.BLOCK);
  const block = event.data?.block;

  const deleteBlock = () =>
    deleteEvent(
      () => {
        // Called before the request is sent, so the row can react while the deletion is still
        // under way.
        onStartDeletion?.();
        return sendDeletion({ variables: { blockId: id ?? 0 } });
      },
      () => {
        onFinishDeletion?.();
        trackEvent('dappEvents', 'blockCancel');
      },
    );

  return {
    title: block?.comments || loc.t('bloqueo'),
    sections: [
      { title: loc.t('detalles_del_bloqueo'), items: block ? listItems(block, schedules) : [] },
    ],
    failed,
    isLoading: event.loading || !block || areSchedulesLoading || isJustSaved,
    isDeleting,
    // The loaded block goes along, so the form can take its start values from it without a fetch
    // of its own.
    onPressEdit: () => switchView(BLOCK_FORM, { block }),
    deleteBlock,
  };
}

function listItems(block: Block, schedules: readonly Schedule[]): EventItem[] {
  const { comments, start, end } = block;
  const { dateText, hourText } = getEventDateText({ start: start ?? '', end });
  const items: EventItem[] = [{ icon: 'ActionClock', title: dateText, subtitle: hourText }];
  if (comments) items.push({ icon: 'ContentBubbleChat', title: comments });

  // They couldn't be fetched.
  if (schedules.length === 0) return items;

  const ids = block.schedules ?? [];
  // Equal counts mean all schedules, as in findChosenId. A doctor with just one sees its name and
  // address instead.
  const coversAll = ids.length === schedules.length && schedules.length !== 1;
  // Going through the ids keeps the block's own order, and an id that matches none of the doctor's
  // schedules drops out.
  const blocked = ids.flatMap((id) => schedules.filter((schedule) => schedule.id === id));
  // A schedule with neither name would show as an empty line.
  const named = blocked.filter(({ displayName, name }) => displayName || name);
  const place = coversAll ? loc.t('todas_las_agendas') : <BlockedSchedules schedules={named} />;
  return [...items, { icon: 'LocationsPin', title: place }];
}
