import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';

/** How far the notes of a recording are. `recordId` is the episode's. */
export const GET_SUMMARY_STATUS = gql`
  query getSummaryStatus($recordId: Int!) {
    summaryStatus(recordId: $recordId)
      @rest(
        type: "SummaryStatus"
        path: "/api/ZovidudEzavora/appointments/{args.recordId}/status"
        about: "episodes"
      ) {
      status
    }
  }
` as TypedDocumentNode<{ summaryStatus: { status: string | null } | null }, { recordId: number }>;
