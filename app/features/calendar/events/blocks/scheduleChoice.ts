/*
 * Translates between the list of ids that a block is saved with and the single choice that a
 * picker can show. Unless there is exactly one schedule, an extra entry for all of them leads the
 * options. Choosing it stores a marker id, which getScheduleIds swaps for the real ids before a
 * request is built.
 */
import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { getScheduleAddressText } from '@/store/schedules/addressText';
import type { Schedule } from '@/store/schedules/types';

/** Stands for every schedule of the doctor; the server never sees it. */
const ALL_SCHEDULES = -1;

type Schedules = readonly Schedule[];

export interface ScheduleChoice {
  id: number;
  name: string;
  displayName?: string | null;
  color?: string;
  title: string;
  subtitle: string;
}

export function listChoices(schedules: Schedules): ScheduleChoice[] {
  const choices = schedules.map((schedule) => {
    const { id, name, displayName, guiColor, colorSchemas } = schedule;
    return {
      id,
      name: name ?? '',
      displayName,
      color: guiColor ?? colorSchemas?.baseColor ?? undefined,
      title: displayName || name || '',
      subtitle: getScheduleAddressText(schedule, true),
    };
  });
  // A lone schedule needs no entry for all, and choiceForNewBlock picks it directly.
  if (choices.length === 1) return choices;
  const name = loc.t('todas_las_agendas');
  return [{ id: ALL_SCHEDULES, name, title: name, color: palette.red, subtitle: '' }, ...choices];
}

export const choiceForNewBlock = (schedules: Schedules): number[] =>
  schedules.length === 1 ? schedules.map(({ id }) => id) : [ALL_SCHEDULES];

/**
 * The picker shows one id, so a block in 12 and 13 out of three schedules shows 12. With [13, 12,
 * 11] the counts are equal and the entry for all is shown.
 */
export const findChosenId = (chosen: readonly number[], schedules: Schedules) =>
  schedules.length > 1 && chosen.length === schedules.length ? ALL_SCHEDULES : chosen[0];

/**
 * Looking at the first id is enough, as the marker is stored alone.
 */
export const getScheduleIds = (chosen: number[], schedules: Schedules): number[] =>
  chosen[0] === ALL_SCHEDULES ? schedules.map(({ id }) => id) : chosen;
