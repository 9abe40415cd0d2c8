import { trackEvent } from '@/analytics';
import { formAbout } from '@/components/saving/formMemory';
import { type Sent, saveRecord } from '@/components/saving/saveRecord';
import { type Attempt, useSavedForm } from '@/components/saving/useSavedForm';
import type { SwitchView } from '@/components/sheets/frames/NavigationContainer';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { useHideSheet } from '@/components/sheets/useHideSheet';
import { parse, toServerTime } from '@/core/dates';
import { getCalendarSettings } from '@/features/calendar/shared/atoms';
import { EVENT_TYPE } from '@/features/calendar/shared/constants';
import { getSyncIssuesDelay } from '@/features/calendar/shared/syncIssues';
import { useMutation } from '@/store';
import { untilUpToDate } from '@/store/freshness/changes';
import type { Schedule } from '@/store/schedules/types';
import { useGetDoctor } from '@/store/user/useGetDoctor';

import {
  type Block,
  type BlockRequest,
  CREATE_BLOCK_BACKGROUND,
  MODIFY_BLOCK,
} from '../../requests/blocks';
import { findAlikeEvents } from '../findAlikeEvents';
import { moveCalendarTo } from '../moveCalendarTo';
import { BLOCK_DETAILS, BLOCK_FORM } from '../views';
import { type BlockTimes, newBlockTimes } from './blockTimes';
import { choiceForNewBlock, getScheduleIds } from './scheduleChoice';

export interface BlockFormInput {
  /** What the form begins with; without an id a new one. */
  block?: Partial<Block>;
  schedules: readonly Schedule[];
  switchView: SwitchView;
}

export interface BlockValues extends BlockTimes {
  comments: string;
  schedules: number[];
}

function readValues({ block, schedules }: Omit<BlockFormInput, 'switchView'>): BlockValues {
  const times = newBlockTimes();
  return {
    comments: block?.comments ?? '',
    allDay: block?.allDay ?? times.allDay,
    start: block?.start ? parse(block.start) : times.start,
    end: block?.end ? parse(block.end) : times.end,
    schedules: block?.schedules ?? choiceForNewBlock(schedules),
  };
}

const blockForm = formAbout<BlockValues, Sent<BlockRequest>>('block');

export function useBlockForm({ block, schedules, switchView }: BlockFormInput) {
  const id = block?.id;
  const { doctorId = 0 } = useGetDoctor();
  const { action: createBlock } = useMutation(CREATE_BLOCK_BACKGROUND);
  const { action: modifyBlock } = useMutation(MODIFY_BLOCK);
  const hideSheet = useHideSheet(SHEETS_IDS.BLOCK);

  async function send(
    { comments, allDay, start, end, schedules: chosen }: BlockValues,
    attempt: Attempt<BlockValues, Sent<BlockRequest>>,
  ) {
    const request = {
      comments,
      allDay,
      start: toServerTime(start),
      end: toServerTime(end),
      doctorId,
      schedules: getScheduleIds(chosen, schedules),
    };
    const savedId = await saveRecord(request, attempt, {
      id,
      findAlike: ({ start: at, comments: text }) =>
        findAlikeEvents({ type: EVENT_TYPE.BLOCK, doctorId, start: at, text }),
      create: async (input) =>
        (await createBlock({ variables: { input } })).data?.createBlockBackground?.id,
      change: (known, changed) =>
        modifyBlock({ variables: { id: known, input: { id: known, ...changed } } }),
    });
    const { selectedCalendar } = await getCalendarSettings();
    trackEvent('dappEvents', 'blockCreate', {
      label: 'From calendar (lightbox)',
      properties: { object_type: 'selected_calendar_view', object_value: selectedCalendar },
    });
    return { id: savedId, start: request.start };
  }

  return useSavedForm({
    about: blockForm(id ?? block?.start ?? 'new'),
    place: { sheetId: SHEETS_IDS.BLOCK, payload: { initialRoute: BLOCK_FORM, block } },
    start: readValues({ block, schedules }),
    isNew: !id,
    send,
    async onSaved(saved) {
      // Without its id there are no details to show.
      if (!saved.id) return void hideSheet();
      switchView(BLOCK_DETAILS, { id: saved.id, delay: await getSyncIssuesDelay() });
      await untilUpToDate();
      moveCalendarTo({ id: saved.id, start: saved.start, eventType: EVENT_TYPE.BLOCK });
    },
  });
}
