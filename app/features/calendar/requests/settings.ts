/*
 * Sends the calendar's colour type to the settings endpoint as a key and a value. The key is typed
 * as one literal, so no other setting fits this document.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '@/store/document';

import type { CalendarColorsType } from '../shared/constants';

export const UPDATE_CALENDAR_COLORS_TYPE = gql`
  mutation updateCalendarColorsType($input: calendarColorsRequest!) {
    updateCalendarColorsType(input: $input)
      @rest(
        type: "CalendarColorsType"
        path: "/api/settings/calendarColorsByType"
        method: "POST"
        changes: "account schedules"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<
  unknown,
  { input: { key: 'calendarColorsByType'; value: CalendarColorsType } }
>;
