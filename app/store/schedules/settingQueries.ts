/*
 * Reads what the settings of a schedule offer: the colours to choose from, which are the same for
 * any schedule, and the booking limits of one schedule.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { COLOR_SCHEMA_FIELDS, type ColorSchema } from '../colorSchemas/queries';
import { gql } from '../document';
import type { AvailabilityBoundaries } from './types';

/** The colours from which a schedule's can be chosen. */
export const GET_SCHEDULE_COLOR_SCHEMAS = gql`
  query getScheduleColorSchemas {
    getScheduleColorSchemas
      @rest(
        type: "[ScheduleColorSchema]"
        path: "/api/schedules/colors"
        kind: "reference"
        about: "schedules"
      ) {
      ${COLOR_SCHEMA_FIELDS}
    }
  }
` as TypedDocumentNode<{ getScheduleColorSchemas: ColorSchema[] | null }>;

/**
 * Either limit may be null, so check before calculating with it.
 * UPDATE_SCHEDULE_AVAILABILITY_BOUNDARIES writes to the same path but takes both limits as texts,
 * so this result can't be passed on as it is.
 */
export const GET_SCHEDULE_AVAILABILITY_BOUNDARIES = gql`
  query getScheduleAvailabilityBoundaries($scheduleId: Int!) {
    getScheduleAvailabilityBoundaries(scheduleId: $scheduleId)
      @rest(
        type: "ScheduleAvailabilityBoundaries"
        path: "/api/schedules/{args.scheduleId}/availability-boundaries"
        about: "schedules"
      ) {
      minHoursAppointment
      maxDaysAppointment
    }
  }
` as TypedDocumentNode<
  { getScheduleAvailabilityBoundaries: AvailabilityBoundaries | null },
  { scheduleId: number }
>;
