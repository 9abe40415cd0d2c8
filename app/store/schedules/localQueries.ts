import { gql, type TypedDocumentNode } from '@apollo/client';

/** The schedules whose warning about template work periods the user has closed. */
export const GET_DISMISSED_TEMPLATE_WORK_PERIODS_WARNING_SCHEDULE_IDS = gql`
  query GetDismissedTemplateWorkperiodsWarningScheduleIds {
    dismissedTemplateWorkperiodsWarningScheduleIds @client
  }
` as TypedDocumentNode<{ dismissedTemplateWorkperiodsWarningScheduleIds: string[] | null }>;
