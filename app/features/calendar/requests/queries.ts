import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '@/store/document';

import type { CalendarEvents, CalendarRequest, SlotsAgenda, SlotsAgendaRequest } from './types';

/** The agenda's rows; its fields hold plain data, so no row enters the cache as a record. */
export const GET_SLOTS_AGENDA = gql`
  query getSlotsAgenda($input: SlotsAgendaRequest!) {
    slotsAgenda(input: $input)
      @rest(
        type: "SlotsAgenda"
        path: "/api/slots-agenda/mobile"
        method: "POST"
        kind: "uncached"
        about: "visits patients schedules"
        lags: true
      ) {
      dayIndexes
      items
    }
  }
` as TypedDocumentNode<{ slotsAgenda: SlotsAgenda | null }, { input: SlotsAgendaRequest }>;

/** The timeline's events. */
export const GET_CALENDAR_EVENTS = gql`
  query getCalendarEvents($input: CalendarEventsRequest!) {
    calendarEvents(input: $input)
      @rest(
        type: "CalendarEvents"
        path: "/api/calendarevents/mobile"
        method: "POST"
        about: "visits patients schedules"
      ) {
      events
      unavailableHours
      workPeriods
    }
  }
` as TypedDocumentNode<{ calendarEvents: CalendarEvents | null }, { input: CalendarRequest }>;
