import { gql } from '../document';

/** Tells the server that the user is active; a failure means that the session has ended. */
export const SESSION_BEAT = gql`
  mutation sessionBeat($input: SessionBeatInput!) {
    sessionBeat(input: $input) @rest(type: "SessionBeat", path: "/api/beat", method: "POST")
  }
`;
