import { trackEvent } from '@/analytics';
import { formAbout } from '@/components/saving/formMemory';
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
import { findSentEvent, type SentEvent } from '../findSentEvent';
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

const blockForm = formAbout<BlockValues, SentEvent>('block');

export function useBlockForm({ block, schedules, switchView }: BlockFormInput) {
  const id = block?.id;
  const { doctorId = 0 } = useGetDoctor();
  const { action: createBlock } = useMutation(CREATE_BLOCK_BACKGROUND);
  const { action: modifyBlock } = useMutation(MODIFY_BLOCK);
  const hideSheet = useHideSheet(SHEETS_IDS.BLOCK);

  /** Gives its id. */
  async function bring(
    request: BlockRequest,
    { sent, noteSent }: Attempt<BlockValues, SentEvent>,
  ): Promise<number | undefined> {
    const known = id ?? (await findSentEvent(sent));
    if (known) {
      await modifyBlock({ variables: { id: known, input: { id: known, ...request } } });
      return known;
    }
    const { start, comments = '' } = request;
    noteSent({ type: EVENT_TYPE.BLOCK, doctorId, start, text: comments });
    const { data } = await createBlock({ variables: { input: request } });
    return data?.createBlockBackground?.id;
  }

  async function send(
    { comments, allDay, start, end, schedules: chosen }: BlockValues,
    attempt: Attempt<BlockValues, SentEvent>,
  ) {
    const request = {
      comments,
      allDay,
      start: toServerTime(start),
      end: toServerTime(end),
      doctorId,
      schedules: getScheduleIds(chosen, schedules),
    };
    const savedId = await bring(request, attempt);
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
