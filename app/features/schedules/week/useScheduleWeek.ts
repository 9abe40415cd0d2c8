/*
 * Reads a schedule's week from one of two queries, depending on the local country code: the
 * template's periods or the current ones. Either answer is turned into days of the week, so
 * callers need not know where it came from.
 */
import { useFetched } from '@/components/fetched/useFetched';
import { getLocalCountryCode } from '@/store/environment';
import {
  GET_SCHEDULES_WITH_CURRENT_WORKPERIOD,
  GET_TEMPLATE_WORKPERIODS,
} from '@/store/schedules/queries';

import { getDaysOfWeek, getWeekFromTemplate } from './week';

/** Markets whose weeks follow templates. */
const TEMPLATE_MARKETS = ['de'];

export const isTemplateMarket = () => TEMPLATE_MARKETS.includes(getLocalCountryCode());

/** The usual hours of a schedule, to look at. */
export function useScheduleWeek(scheduleId: number) {
  // Skips exactly one of the two queries. Both hooks still run at each render, as React needs the
  // same hooks in the same order.
  const followsTemplate = isTemplateMarket();
  const variables = { scheduleId };
  const template = useFetched(GET_TEMPLATE_WORKPERIODS, {
    variables,
    skip: !followsTemplate,
    select: (data) =>
      data.getTemplateWorkperiods && getWeekFromTemplate(data.getTemplateWorkperiods),
  });
  const current = useFetched(GET_SCHEDULES_WITH_CURRENT_WORKPERIOD, {
    variables,
    skip: followsTemplate,
    select: (data) => data.getWorkPeriodSingle && getDaysOfWeek(data.getWorkPeriodSingle),
  });
  return followsTemplate ? template : current;
}
