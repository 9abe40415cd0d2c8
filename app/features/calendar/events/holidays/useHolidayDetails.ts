/*
 * Turns a holiday record into the title, rows and delete action of the details view. The record is
 * used as it was handed in, without a query of its own.
 */
import { trackEvent } from '@/analytics';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { loc } from '@/core/localisation';
import { getEventDateText } from '@/features/calendar/shared/eventTexts';
import { useMutation } from '@/store';
import { DELETE_HOLIDAY } from '@/store/schedules/mutations';

import type { HolidayRecord } from '../../requests/types';
import type { EventItem } from '../details/EventDetails';
import { useEventDeletion } from '../useEventDeletion';

export function useHolidayDetails({
  name,
  comments,
  start,
  end,
  schedule,
  externalId,
}: HolidayRecord) {
  const { action: sendDeletion } = useMutation(DELETE_HOLIDAY);
  const { isDeleting, deleteEvent } = useEventDeletion(SHEETS_IDS.HOLIDAY);

  // An empty name falls through to the comments too. With neither, the text row is left out and
  // the title becomes the general word for a block.
  const text = name || comments;
  const { dateText, hourText } = getEventDateText({ start, end });
  const items: EventItem[] = [{ icon: 'ActionClock', title: dateText, subtitle: hourText }];
  if (text) items.push({ icon: 'ContentBubbleChat', title: text });
  if (schedule) {
    items.push({
      icon: 'LocationsPin',
      title: schedule.displayName ?? '',
      subtitle: schedule.address,
    });
  }

  // The 0 never stands in for a missing schedule, as this function is handed out only when there
  // is one.
  const deleteHoliday = () =>
    deleteEvent(
      () => sendDeletion({ variables: { holidayId: externalId, scheduleId: schedule?.id ?? 0 } }),
      () => trackEvent('dappAgenda', 'cancelHoliday'),
    );

  return {
    title: text || loc.t('bloqueo'),
    sections: [{ title: loc.t('detalles_del_bloqueo'), items }],
    isDeleting,
    // A schedule keeps its holidays: without one there is nothing to delete it from.
    deleteHoliday: schedule && externalId ? deleteHoliday : undefined,
  };
}
