/*
 * Creates a block, or changes it if it has an id, and then shows the result. saveBlock builds the
 * request from the form's values and gives useFormSave both the sending and a payload that
 * describes the form with what was typed. Once the server has answered, the sheet switches to the
 * details; after the sync wait the calendar shows the block, provided the doctor is still the
 * same.
 */
import { useAtomValue } from 'jotai';

import { trackEvent } from '@/analytics';
import { useFormSave } from '@/components/saving/useFormSave';
import type { SwitchView } from '@/components/sheets/frames/NavigationContainer';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { parse, toServerTime } from '@/core/dates';
import { rememberDoctor } from '@/core/forgetting';
import { calendarSettingsAtom } from '@/features/calendar/shared/atoms';
import { EVENT_TYPE } from '@/features/calendar/shared/constants';
import { getSyncIssuesDelay, handleSyncIssues } from '@/features/calendar/shared/syncIssues';
import { useMutation } from '@/store';
import type { Schedule } from '@/store/schedules/types';
import { useGetDoctor } from '@/store/user/useGetDoctor';

import {
  type Block,
  type BlockRequest,
  CREATE_BLOCK_BACKGROUND,
  MODIFY_BLOCK,
} from '../../requests/blocks';
import { showInCalendar } from '../showInCalendar';
import { BLOCK_DETAILS, BLOCK_FORM } from '../views';
import { type BlockTimes, newBlockTimes } from './blockTimes';
import { choiceForNewBlock, getScheduleIds } from './scheduleChoice';

/** The grid needs a moment, the agenda more. */
const SHORTEST_WAIT = 300;

export interface BlockFormInput {
  /** None for a new one; without an id for one whose first save has failed. */
  block?: Partial<Block>;
  schedules: readonly Schedule[];
  switchView: SwitchView;
}

export interface BlockValues extends BlockTimes {
  comments: string;
  schedules: number[];
}

/**
 * Without a block this gives an hour from now, no comments and the default choice of schedules. A
 * partial block overrides these field by field.
 */
export function readValues({ block, schedules }: BlockFormInput): BlockValues {
  const times = newBlockTimes();
  return {
    comments: block?.comments ?? '',
    allDay: block?.allDay ?? times.allDay,
    start: block?.start ? parse(block.start) : times.start,
    end: block?.end ? parse(block.end) : times.end,
    schedules: block?.schedules ?? choiceForNewBlock(schedules),
  };
}

export function useSaveBlock({ block, schedules, switchView }: BlockFormInput) {
  const id = block?.id;
  const { doctorId = 0 } = useGetDoctor();
  const { selectedCalendar } = useAtomValue(calendarSettingsAtom);
  const { action: createBlock } = useMutation(CREATE_BLOCK_BACKGROUND);
  const { action: modifyBlock } = useMutation(MODIFY_BLOCK);
  const { isSaving, save } = useFormSave();

  async function send(request: BlockRequest) {
    if (id) {
      await modifyBlock({ variables: { id, input: { id, ...request } } });
      // The start is taken from the request, so the calendar can be moved without fetching the
      // block again.
      return { id, start: request.start };
    }
    const { data } = await createBlock({ variables: { input: request } });
    return { id: data?.createBlockBackground?.id ?? 0, start: request.start };
  }

  async function sendAndShow(request: BlockRequest) {
    // Taken before the first await, to hold on to the doctor for whom the save began. The doctor
    // may change during the waits below, and the calendar shouldn't then jump to a block of the
    // former one.
    const isSameDoctor = rememberDoctor();
    const saved = await send(request);
    // The details come up before the sync wait, so the user doesn't sit through it in the form.
    switchView(BLOCK_DETAILS, { id: saved.id, delay: await getSyncIssuesDelay() });
    await handleSyncIssues(SHORTEST_WAIT);
    if (isSameDoctor()) showInCalendar({ ...saved, eventType: EVENT_TYPE.BLOCK });
    trackEvent('dappEvents', 'blockCreate', {
      label: 'From calendar (lightbox)',
      properties: { object_type: 'selected_calendar_view', object_value: selectedCalendar },
    });
  }

  function saveBlock({ comments, allDay, start, end, schedules: chosen }: BlockValues) {
    // The choice of all schedules is resolved here, so neither the request nor the payload below
    // contains its marker id.
    const request = {
      comments,
      allDay,
      start: toServerTime(start),
      end: toServerTime(end),
      doctorId,
      schedules: getScheduleIds(chosen, schedules),
    };
    // The request doubles as the form's start values: readValues parses its server times again,
    // and a list of all the doctor's schedules, such as 11, 12 and 13, is shown as the entry for
    // all once more.
    return save(() => sendAndShow(request), {
      sheetId: SHEETS_IDS.BLOCK,
      payload: { initialRoute: BLOCK_FORM, block: { id, ...request } },
    });
  }

  return { isSaving, saveBlock };
}
