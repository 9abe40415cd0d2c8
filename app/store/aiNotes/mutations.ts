import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';

/** The address of the page that records for an episode. */
export const GET_RECORDER_TOKEN = gql`
  mutation getRecorderUrl($input: RecorderTokenRequest!, $recordId: Int!) {
    recorderToken(input: $input, recordId: $recordId)
      @rest(
        type: "RecorderToken"
        path: "/api/ZovidudEzavora/recorder-token/{args.recordId}"
        method: "POST"
        changes: "episodes"
      ) {
      qrCode
      url
    }
  }
` as TypedDocumentNode<
  { recorderToken: { qrCode: string | null; url: string | null } | null },
  { input: { recordId: number }; recordId: number }
>;
