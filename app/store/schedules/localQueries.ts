import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';

/** The schedules whose warning about template work periods the user has closed. */
export const GET_DISMISSED_TEMPLATE_WORK_PERIODS_WARNING_SCHEDULE_IDS = gql`
  query GetDismissedTemplateWorkperiodsWarningScheduleIds {
    dismissedTemplateWorkperiodsWarningScheduleIds @client
  }
` as TypedDocumentNode<{ dismissedTemplateWorkperiodsWarningScheduleIds: string[] | null }>;
