/*
 * Puts both PKCE values into the cache through a local resolver; no request is sent.
 */
import { gql } from '../document';

export const SET_PKCE_DATA = gql`
  mutation SetPkceData($pkceCodeChallenge: String!, $pkceCodeVerifier: String!) {
    setPkceData(pkceCodeChallenge: $pkceCodeChallenge, pkceCodeVerifier: $pkceCodeVerifier) @client {
      success
    }
  }
`;
