/*
 * Resolves the client-only mutation that remembers for which schedules the user has closed the
 * template warning.
 */
import { type LocalResolver, writeLocal } from '@/core/localState/clientOnly';

import { GET_DISMISSED_TEMPLATE_WORK_PERIODS_WARNING_SCHEDULE_IDS as GET_DISMISSED_IDS } from './localQueries';

const addDismissedTemplateWorkperiodsWarningScheduleId: LocalResolver<{ scheduleId: string }> = (
  _,
  { scheduleId },
  context,
) => {
  // Null until something has been stored, hence the empty list below.
  const stored = context.client.cache.readQuery({ query: GET_DISMISSED_IDS });
  const ids = stored?.dismissedTemplateWorkperiodsWarningScheduleIds ?? [];
  // Builds a new list instead of pushing to the cached one: with ["5"] stored, "6" gives ["5",
  // "6"], while "5" gives undefined in place of a list.
  return writeLocal(context, GET_DISMISSED_IDS, {
    dismissedTemplateWorkperiodsWarningScheduleIds: ids.includes(scheduleId)
      ? undefined
      : [...ids, scheduleId],
  });
};

export const mutationResolvers = { addDismissedTemplateWorkperiodsWarningScheduleId };
