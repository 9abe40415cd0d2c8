/*
 * Keeps the values of the block form and saves them. readValues turns a block, or the lack of one,
 * into values for useSavedForm, and send turns the typed values into a request. An existing block
 * is fetched again before it is sent, so that its newest state can be merged with the edits made
 * here. After the save the sheet switches to the details, and the calendar moves to the block once
 * the store has caught up.
 */
import { trackEvent } from '@/analytics';
import type { Attempt, Changes } from '@/components/saving/attempt';
import { isSameValue } from '@/components/saving/formLife';
import { formAbout } from '@/components/saving/formMemory';
import { withOthers } from '@/components/saving/othersChange';
import { type Sent, saveRecord } from '@/components/saving/saveRecord';
import { useSavedForm } from '@/components/saving/useSavedForm';
import type { SwitchView } from '@/components/sheets/frames/NavigationContainer';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { useHideSheet } from '@/components/sheets/useHideSheet';
import { formatMoment, now, parse, toServerTime } from '@/core/dates';
import { getCalendarSettings } from '@/features/calendar/shared/atoms';
import { EVENT_TYPE } from '@/features/calendar/shared/constants';
import { getSyncIssuesDelay } from '@/features/calendar/shared/syncIssues';
import { useMutation } from '@/store';
import { askNow } from '@/store/askNow';
import { untilUpToDate } from '@/store/freshness/changes';
import type { Schedule } from '@/store/schedules/types';
import { useGetDoctor } from '@/store/user/useGetDoctor';

import {
  type Block,
  type BlockRequest,
  CREATE_BLOCK_BACKGROUND,
  GET_BLOCK,
  MODIFY_BLOCK,
} from '../../requests/blocks';
import { findAlikeEvents } from '../findAlikeEvents';
import { moveCalendarTo } from '../moveCalendarTo';
import { BLOCK_DETAILS, BLOCK_FORM } from '../views';
import { type BlockTimes, newBlockTimes } from './blockTimes';
import { choiceForNewBlock, getScheduleIds, listChoices } from './scheduleChoice';

export interface BlockFormInput {
  /** What the form begins with; without an id a new one. */
  block?: Partial<Block>;
  schedules: readonly Schedule[];
  switchView: SwitchView;
}

export interface BlockValues {
  /** Changed and remembered together, since they have to fit. */
  times: BlockTimes;
  comments: string;
  schedules: number[];
}

interface Opened {
  block?: Partial<Block> | null;
  schedules: readonly Schedule[];
}

/**
 * Each field falls back on its own: a partial block keeps what it has and takes the rest from the
 * defaults of a new one, which lasts an hour from now.
 */
function readValues({ block, schedules }: Opened): BlockValues {
  const times = newBlockTimes();
  return {
    comments: block?.comments ?? '',
    times: {
      allDay: block?.allDay ?? times.allDay,
      start: block?.start ? parse(block.start) : times.start,
      end: block?.end ? parse(block.end) : times.end,
    },
    schedules: block?.schedules ?? choiceForNewBlock(schedules),
  };
}

const blockForm = formAbout<BlockValues, Sent<BlockRequest>>('block');

type Value = BlockValues[keyof BlockValues];

/**
 * The type of the value tells the fields apart: a string is the comments, an array the schedules
 * and anything else the times.
 */
function describe(value: Value = '', schedules: readonly Schedule[]) {
  if (typeof value === 'string') return value;
  if (!Array.isArray(value)) return `${formatMoment(value.start)} - ${formatMoment(value.end)}`;
  const ids = getScheduleIds(value, schedules);
  // The ids are real ones by now, so the entry for all is filtered out. With schedules 11 and 12,
  // the choice of all gives the titles of both, joined by a comma.
  const chosen = listChoices(schedules).filter(({ id }) => ids.includes(id));
  return chosen.map(({ title }) => title).join(', ');
}

/** As the server keeps it: all calendars are one choice here, and a moment has finer steps. */
function identify(value: Value = '', schedules: readonly Schedule[]) {
  if (typeof value === 'string') return value;
  // Sorting works in place and getScheduleIds may return the form's own array, hence the copy.
  // Sorted, [13, 12, 11] equals the choice of all three schedules, whatever order the server
  // keeps.
  if (Array.isArray(value)) return [...getScheduleIds(value, schedules)].sort();
  return [value.allDay, toServerTime(value.start), toServerTime(value.end)];
}

export function useBlockForm({ block, schedules, switchView }: BlockFormInput) {
  const id = block?.id;
  const { doctorId = 0 } = useGetDoctor();
  const { action: createBlock } = useMutation(CREATE_BLOCK_BACKGROUND);
  const { action: modifyBlock } = useMutation(MODIFY_BLOCK);
  const hideSheet = useHideSheet(SHEETS_IDS.BLOCK);

  /** The server takes the whole block: what was not edited here goes back as others have left it. */
  async function withNewest(changes: Changes<BlockValues>, known: number) {
    const { block: newest } = await askNow(GET_BLOCK, { id: known });
    const theirs = readValues({ block: newest, schedules });
    const ours = withOthers(changes, theirs, {
      describe: (_, value) => describe(value, schedules),
      isSame: (one, other) => isSameValue(identify(one, schedules), identify(other, schedules)),
    });
    // What was edited here lies on top of the newest values. The spread works by field and times
    // is a single one, so start and end are replaced as a pair.
    return { ...theirs, ...ours };
  }

  async function send(typed: BlockValues, attempt: Attempt<BlockValues, Sent<BlockRequest>>) {
    // A new block has nothing on the server to merge with and goes out as typed.
    const { comments, times, schedules: chosen } = id ? await withNewest(attempt, id) : typed;
    const request = {
      comments,
      allDay: times.allDay,
      start: toServerTime(times.start),
      end: toServerTime(times.end),
      doctorId,
      schedules: getScheduleIds(chosen, schedules),
    };
    const savedId = await saveRecord(request, attempt, {
      id,
      // Alike means the same doctor, start and comments; the end and the schedules are not passed
      // on and don't count.
      findAlike: ({ start: at, comments: text }) =>
        findAlikeEvents({ type: EVENT_TYPE.BLOCK, doctorId, start: at, text }),
      // If the answer holds no id this gives undefined, a case that onSaved allows for.
      create: async (input) =>
        (await createBlock({ variables: { input } })).data?.createBlockBackground?.id,
      // The id comes from saveRecord rather than from the form's block, since a new block has
      // none.
      change: (known, changed) =>
        modifyBlock({ variables: { id: known, input: { id: known, ...changed } } }),
    });
    // Reached only if saveRecord hasn't thrown, so a failed save isn't tracked.
    const { selectedCalendar } = await getCalendarSettings();
    trackEvent('dappEvents', 'blockCreate', {
      label: 'From calendar (lightbox)',
      properties: { object_type: 'selected_calendar_view', object_value: selectedCalendar },
    });
    return { id: savedId, start: request.start };
  }

  // The form of an existing block is identified by its id, that of a new one by the values it was
  // opened with, so new blocks begun differently are told apart.
  return useSavedForm({
    about: blockForm(id ?? JSON.stringify(block)),
    place: { sheetId: SHEETS_IDS.BLOCK, payload: { initialRoute: BLOCK_FORM, block } },
    start: readValues({ block, schedules }),
    isNew: !id,
    // Times are dropped once their end has passed, while comments and schedules stay. An end at
    // 10:00 is kept at 09:30 but not at 10:30.
    renew: ({ times, ...left }) => (times && times.end > now() ? { ...left, times } : left),
    send,
    async onSaved(saved) {
      // Without its id there are no details to show.
      if (!saved.id) return void hideSheet();
      // The switch comes before the wait for the store, so the details replace the form without
      // waiting for the calendar to catch up.
      switchView(BLOCK_DETAILS, { id: saved.id, delay: await getSyncIssuesDelay() });
      await untilUpToDate();
      moveCalendarTo({ id: saved.id, start: saved.start, eventType: EVENT_TYPE.BLOCK });
    },
  });
}
