/*
 * Asks the SSO endpoint for tokens with a REST call, and reads the PKCE pair from the client-only
 * fields.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { localQuery } from '@/core/localState/clientOnly';

import { gql } from '../document';

export interface AuthTokens {
  access_token: string | null;
  token_type: string | null;
  expires_in: number | null;
  refresh_token: string | null;
}

export const GET_SSO_ACCESS_TOKEN = gql`
  query getSSOAccessToken($input: AuthTokensInput!) {
    tokens(input: $input)
      @rest(
        type: "AuthTokens"
        path: "/oauth/v2/token"
        method: "POST"
        endpoint: "sso"
        kind: "uncached"
      ) {
      access_token
      token_type
      expires_in
      refresh_token
    }
  }
` as TypedDocumentNode<{ tokens: AuthTokens }, { input: Record<string, string> }>;

/**
 * `setPkceData` writes with this same document, so a field added here must also be given there.
 */
export const GET_PKCE_DATA = localQuery('PkceData', ['pkceCodeVerifier', 'pkceCodeChallenge']);
