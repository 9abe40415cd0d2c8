import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';
import type {
  ScheduleException,
  ScheduleWithDays,
  WorkPeriod,
  WorkPeriodTemplates,
} from './dayTypes';

/**
 * Two requests in one document, one for the schedule and one for its week, and either result may
 * be null by itself. The alias gives each weekday its own number as id: Sunday has dayOfWeek 0 and
 * therefore id 0, so test these ids against null and not for truthiness. UPDATE_WORK_PERIODS
 * selects the same fields of a week, so keep the two selections alike.
 */
export const GET_SCHEDULES_WITH_CURRENT_WORKPERIOD = gql`
  query getScheduleWorkperiodSingle($scheduleId: Int!) {
    getScheduleSingle(scheduleId: $scheduleId)
      @rest(type: "Schedule", path: "/api/schedules/{args.scheduleId}", about: "schedules") {
      id
      medicalCenterId
      name
      displayName
      address
      guiColor
      isVirtual
      channels
      userId
      colorSchemas @type(name: "ScheduleColorSchema") {
        id
        baseColor
      }
    }
    getWorkPeriodSingle(scheduleId: $scheduleId)
      @rest(
        type: "[ScheduleWorkPeriod]"
        path: "/api/v2/schedules/{args.scheduleId}/workperiods"
        about: "schedules"
      ) {
      id: dayOfWeek
      dayOfWeek
      workPeriodItems @type(name: "[ScheduleWorkPeriodItem]") {
        end
        exceptionDate
        id
        nextDay
        periodicity
        services
        start
      }
    }
  }
` as TypedDocumentNode<
  { getScheduleSingle: ScheduleWithDays | null; getWorkPeriodSingle: WorkPeriod[] | null },
  { scheduleId: number }
>;

/** One record a period; a date may have several. */
export const GET_SCHEDULE_EXCEPTIONS = gql`
  query getExceptions($scheduleId: Int!) {
    getExceptions(scheduleId: $scheduleId)
      @rest(
        type: "[ScheduleExceptions]"
        path: "/api/v2/schedules/{args.scheduleId}/exceptionsNotGrouped"
        about: "schedules"
      ) {
      id
      start
      end
      exceptionDate
      periodicity
      nextDay
      insurances
      admitedPatients
      serviceScheduleInsurances
      patientInsuranceAccepted
      services
    }
  }
` as TypedDocumentNode<{ getExceptions: ScheduleException[] | null }, { scheduleId: number }>;

/** Only markets whose weeks follow templates have these. */
export const GET_TEMPLATE_WORKPERIODS = gql`
  query getTemplateWorkperiods($scheduleId: Int!) {
    getTemplateWorkperiods(scheduleId: $scheduleId)
      @rest(
        type: "ScheduleTemplateWorkperiods"
        path: "/api/schedules/{args.scheduleId}/templateWorkperiods"
        about: "schedules"
      ) {
      defaultTemplate @type(name: "WeekTemplate") {
        color
        name
        templateWorkperiods
      }
      emptyTemplate @type(name: "WeekTemplate") {
        id
        color
        name
        templateWorkperiods
      }
      weekTemplate @type(name: "WeekTemplate") {
        id
        name
        color
        templateWorkperiods
        yearWeeks
      }
    }
  }
` as TypedDocumentNode<
  { getTemplateWorkperiods: WorkPeriodTemplates | null },
  { scheduleId: number }
>;
