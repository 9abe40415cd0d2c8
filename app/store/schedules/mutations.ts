import { gql, type TypedDocumentNode } from '@apollo/client';

export const DELETE_HOLIDAY = gql`
  mutation deleteHoliday($scheduleId: Int!, $holidayId: String!) {
    deleteHoliday(scheduleId: $scheduleId, holidayId: $holidayId)
      @rest(
        type: "ScheduleHoliday"
        path: "/api/schedules/{args.scheduleId}/holidays/{args.holidayId}"
        method: "DELETE"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { scheduleId: number; holidayId: string }>;
