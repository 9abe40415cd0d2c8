/*
 * Writes changes to a schedule: its record, colour, usual week, exceptional dates, holidays and
 * booking limits. Each request is tagged as changing "schedules", the word that the queries of
 * schedules carry in their about. Only the update of the week reads its result back; the other
 * requests select the placeholder NoResponse and are typed unknown, so new values have to come
 * from a query. The last document is no request at all but a change of local state.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';
import type { ExceptionChange, WorkPeriod, WorkPeriodChange } from './dayTypes';
import type { AvailabilityBoundaries, ScheduleDetails } from './types';

/** Takes the whole record as it was read, with the change applied. */
export const UPDATE_SCHEDULE = gql`
  mutation updateSchedule($scheduleId: Int!, $input: ScheduleUpdateRequest!) {
    updateSchedule(scheduleId: $scheduleId, input: $input)
      @rest(
        type: "ScheduleUpdate"
        path: "/api/schedules/{args.scheduleId}"
        method: "PUT"
        changes: "schedules"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { scheduleId: number; input: ScheduleDetails }>;

/**
 * The colour travels in the path, so schedule 7 with colour 3 becomes a PATCH of
 * /api/schedules/7/color/3. The input is required by the document yet has nothing to carry, and
 * its type admits only an empty object. Unlike UPDATE_SCHEDULE, this needs no record read
 * beforehand.
 */
export const UPDATE_SCHEDULE_COLOR_SCHEMA = gql`
  mutation updateScheduleColorSchema(
    $scheduleId: Int!
    $colorSchemaId: Int!
    $input: ScheduleUpdateRequest!
  ) {
    updateScheduleColorSchema(
      scheduleId: $scheduleId
      colorSchemaId: $colorSchemaId
      input: $input
    )
      @rest(
        type: "Schedule"
        path: "/api/schedules/{args.scheduleId}/color/{args.colorSchemaId}"
        method: "PATCH"
        changes: "schedules"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<
  unknown,
  { scheduleId: number; colorSchemaId: number; input: Record<string, never> }
>;

/** Takes all seven days. */
export const UPDATE_WORK_PERIODS = gql`
  mutation updateSchedule($scheduleId: Int!, $input: ScheduleUpdateRequest!) {
    schedule(scheduleId: $scheduleId, input: $input)
      @rest(
        type: "[ScheduleWorkPeriod]"
        path: "/api/v2/schedules/{args.scheduleId}/workperiods"
        method: "PUT"
        changes: "schedules"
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
  { schedule: WorkPeriod[] | null },
  { scheduleId: number; input: WorkPeriodChange[] }
>;

/**
 * The path names only the schedule, so the date is told by the input alone, together with the list
 * of its hours.
 */
export const CREATE_EXCEPTION = gql`
  mutation createException($scheduleId: Int!, $input: ExceptionCreateRequest!) {
    createException(scheduleId: $scheduleId, input: $input)
      @rest(
        type: "ScheduleException"
        path: "/api/v2/schedules/{args.scheduleId}/exceptions"
        method: "POST"
        changes: "schedules"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { scheduleId: number; input: ExceptionChange }>;

/**
 * Exceptions are addressed by their date and not by the id of a record. The date appears twice, in
 * the path and inside the input, and the caller has to fill in both.
 */
export const UPDATE_EXCEPTION = gql`
  mutation updateException(
    $scheduleId: Int!
    $exceptionDate: String!
    $input: ScheduleUpdateRequest!
  ) {
    updateException(scheduleId: $scheduleId, exceptionDate: $exceptionDate, input: $input)
      @rest(
        type: "ScheduleException"
        path: "/api/v2/schedules/{args.scheduleId}/exceptions/{args.exceptionDate}"
        method: "PUT"
        changes: "schedules"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<
  unknown,
  { scheduleId: number; exceptionDate: string; input: ExceptionChange }
>;

/**
 * Names a date and no single period, so a caller can't use it to pick out one of several periods
 * on the same date.
 */
export const DELETE_EXCEPTION = gql`
  mutation deleteException($scheduleId: Int!, $exceptionDate: String!) {
    deleteException(scheduleId: $scheduleId, exceptionDate: $exceptionDate)
      @rest(
        type: "ScheduleException"
        path: "/api/v2/schedules/{args.scheduleId}/exceptions/{args.exceptionDate}"
        method: "DELETE"
        changes: "schedules"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { scheduleId: number; exceptionDate: string }>;

/**
 * Holidays have a path and a text id of their own, apart from the exceptions, which go by date.
 */
export const DELETE_HOLIDAY = gql`
  mutation deleteHoliday($scheduleId: Int!, $holidayId: String!) {
    deleteHoliday(scheduleId: $scheduleId, holidayId: $holidayId)
      @rest(
        type: "ScheduleHoliday"
        path: "/api/schedules/{args.scheduleId}/holidays/{args.holidayId}"
        method: "DELETE"
        changes: "schedules"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { scheduleId: number; holidayId: string }>;

/**
 * Posts to the path that GET_SCHEDULE_AVAILABILITY_BOUNDARIES reads. Both limits are required and
 * must be texts, while the query gives numbers or null: 24 as read has to be sent as "24", and the
 * caller must decide what to send for a null.
 */
export const UPDATE_SCHEDULE_AVAILABILITY_BOUNDARIES = gql`
  mutation updateScheduleAvailabilityBoundaries(
    $scheduleId: Int!
    $input: ScheduleUpdateRequest!
  ) {
    updateScheduleAvailabilityBoundaries(scheduleId: $scheduleId, input: $input)
      @rest(
        type: "ScheduleAvailabilityBoundaries"
        path: "/api/schedules/{args.scheduleId}/availability-boundaries"
        method: "POST"
        changes: "schedules"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<
  unknown,
  { scheduleId: number; input: Record<keyof AvailabilityBoundaries, string> }
>;

/**
 * Answered in the client by the resolver that resolvers.ts exports under this same field name, so
 * the two names must change together. It adds to the list that
 * GET_DISMISSED_TEMPLATE_WORK_PERIODS_WARNING_SCHEDULE_IDS reads.
 */
export const ADD_DISMISSED_TEMPLATE_WORK_PERIODS_WARNING_SCHEDULE_ID = gql`
  mutation AddDismissedTemplateWorkperiodsWarningScheduleId($scheduleId: String!) {
    addDismissedTemplateWorkperiodsWarningScheduleId(scheduleId: $scheduleId) @client {
      success
    }
  }
` as TypedDocumentNode<unknown, { scheduleId: number | string }>;
