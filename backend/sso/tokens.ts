/*
 * Issues and redeems what a sign-in runs on: one-time codes, refresh tokens and access tokens, all
 * kept in the tables of data.sso. A login stores a code with its email, market and challenge;
 * exchange checks the client, lets redeem turn a grant into an email, and stores a new pair of
 * tokens. Later requests come through accountOf, which leads from the access token back to the
 * account. Times follow the back end's own clock, so shifting it also shifts what has expired.
 */
import { createHash, randomBytes } from 'node:crypto';
import { addMinutes, nowIn } from '../data/time';
import type { Data, Grant } from '../data/types';
import type { Call } from '../http/call';
import { type Fields, fields } from '../http/checks';
import { notSignedIn, Refusal } from '../http/refusal';

const CODE_SECONDS = 600;
/** Where a login leads back to: the app. */
export const REDIRECT = 'kelvora://callback';
const USER_CODE_GRANT = '/oauth2/grant/user-code';

const random = () => randomBytes(24).toString('base64url');
/**
 * Times are compared as text, which works because they share one form, such as
 * 2020-01-01T00:00:00. A grant without an expiry doesn't run out.
 */
const isPast = (data: Data, { expires }: Grant) => !!expires && expires <= nowIn(data);
const inSeconds = (data: Data, seconds: number) => addMinutes(nowIn(data), seconds / 60);

export function issueCode(data: Data, email: string, market: string, challenge: string): string {
  const code = random();
  data.sso.codes[code] = { email, market, challenge, expires: inSeconds(data, CODE_SECONDS) };
  return code;
}

/** Not the usual PKCE form: the Base64 of the digest's hexadecimal text. */
export const challengeOf = (verifier: string) =>
  Buffer.from(createHash('sha256').update(verifier).digest('hex')).toString('base64');

/** Takes a one-time grant out of its table. */
function take<T>(table: Record<string, T>, key: unknown): T | undefined {
  // Only own keys count: a key such as 'constructor' would otherwise find something on the
  // object's prototype.
  if (typeof key !== 'string' || !Object.hasOwn(table, key)) return undefined;
  const grant = table[key];
  delete table[key];
  return grant;
}

/**
 * The last argument is the body in OAuth's form, from which a client reads error and
 * error_description.
 */
const refuse = (error: string, description: string) =>
  new Refusal(400, description, {}, { error, error_description: description });

/** Who the grant stands for. */
function redeem({ data, market }: Call, body: Fields): string {
  const type = String(body.grant_type);
  const { codes, refreshTokens, userCodes } = data.sso;
  if (type === 'authorization_code') {
    // Taken before any check, so a wrong market, address or verifier costs the code as well, and a
    // second guess finds nothing.
    const code = take(codes, body.code);
    if (!code || code.market !== market || isPast(data, code)) {
      throw refuse('invalid_grant', 'Invalid authorization code');
    }
    if (body.redirect_uri !== REDIRECT) throw refuse('invalid_grant', 'Invalid redirect address');
    // A missing verifier is hashed as an empty text and so fails against the challenge of any
    // other verifier.
    if (challengeOf(String(body.code_verifier ?? '')) !== code.challenge) {
      throw refuse('invalid_grant', 'Invalid code verifier');
    }
    return code.email;
  }
  if (type === 'refresh_token') {
    const token = take(refreshTokens, body.refresh_token);
    if (!token || token.market !== market) throw refuse('invalid_grant', 'Invalid refresh token');
    if (isPast(data, token)) throw refuse('invalid_grant', 'Refresh token has expired');
    return token.email;
  }
  if (type.endsWith(USER_CODE_GRANT)) {
    const code = take(userCodes, body.user_code);
    if (!code) throw refuse('invalid_grant', 'Invalid user code');
    return code.email;
  }
  throw refuse('unsupported_grant_type', 'Unsupported grant type');
}

export function exchange(call: Call) {
  const body = fields(call.body, 'client_id', 'client_secret', 'grant_type');
  const { data, market } = call;
  // Comes before redeem, so a wrong secret leaves the grant unspent.
  if (data.sso.clients[String(body.client_id)] !== body.client_secret) {
    throw refuse('invalid_client', 'The client credentials are invalid');
  }
  const grant = { email: redeem(call, body), market };
  const { accessTokens, refreshTokens, accessTokenSeconds, refreshTokenSeconds } = data.sso;
  const [access, refresh] = [random(), random()];
  accessTokens[access] = { ...grant, expires: inSeconds(data, accessTokenSeconds) };
  // A refresh also ends here: the old token is gone from the table, and this one takes its place
  // with a full lifetime.
  refreshTokens[refresh] = { ...grant, expires: inSeconds(data, refreshTokenSeconds) };
  return {
    access_token: access,
    token_type: 'Bearer',
    expires_in: accessTokenSeconds,
    refresh_token: refresh,
  };
}

/** The account behind a request's token; throws the 401 that the app expects. */
export function accountOf({ data, market, headers }: Pick<Call, 'data' | 'market' | 'headers'>) {
  // Without a matching header the token is empty, finds no grant and ends in the same 401 as an
  // unknown one.
  const [, token = ''] = /^Bearer (.+)$/i.exec(headers.authorization ?? '') ?? [];
  const grant = Object.hasOwn(data.sso.accessTokens, token)
    ? data.sso.accessTokens[token]
    : undefined;
  if (!grant || grant.market !== market || isPast(data, grant)) throw notSignedIn();
  const account = data.accounts[grant.email];
  if (!account) throw notSignedIn('user-not-found');
  return account;
}
