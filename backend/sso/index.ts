/*
 * Runs the browser's half of an OAuth sign-in with a code and serves the token route beside it.
 * Logout leads to the authorisation page, which checks the request and shows a form with the
 * request's values in hidden fields. The form's post is checked anew, and a right password turns
 * into a one-time code. That code goes to the app's own address, or through a small page to the
 * window that opened it.
 */
import type { Call } from '../http/call';
import { badRequest } from '../http/refusal';
import { page, redirect } from '../http/reply';
import type { Routes } from '../http/router';
import { handBackPage, loginPage } from './pages';
import { exchange, issueCode, REDIRECT } from './tokens';

const AUTHORISATION = '/oauth/v2/auth';
/**
 * URL.hostname keeps the brackets of an IPv6 address, so they belong in the list.
 */
const LOOPBACK = ['127.0.0.1', 'localhost', '[::1]'];

/** What the login form carries on from the authorisation request. */
const carried = ['client_id', 'redirect_uri', 'state', 'code_challenge', 'web_redirect'];

const parsed = (address: string) => (URL.canParse(address) ? new URL(address) : undefined);

/** The origin of a page that may receive the code: only one on this machine. */
function webOrigin(address: string): string {
  const url = parsed(address);
  if (!url || !/^https?:$/.test(url.protocol) || !LOOPBACK.includes(url.hostname)) {
    throw badRequest('web_redirect must be a page on this machine');
  }
  return url.origin;
}

/**
 * Runs for the form and again for its post, since hidden fields come back from the browser and may
 * have changed. For market es the client must be 10000_es.
 */
function checkRequest({ data, market }: Call, request: Record<string, string>) {
  if (request.client_id !== `10000_${market}` || !data.sso.clients[request.client_id]) {
    throw badRequest('Unknown client_id');
  }
  if (request.redirect_uri !== REDIRECT) throw badRequest('Unknown redirect_uri');
  if (!request.code_challenge) throw badRequest('code_challenge is required');
  if (request.web_redirect) webOrigin(request.web_redirect);
}

/**
 * Empty values are dropped, so a field that is present is never blank; of a repeated name the last
 * value wins.
 */
const pick = (from: URLSearchParams): Record<string, string> =>
  Object.fromEntries([...from].filter(([name, value]) => value && carried.includes(name)));

const samplesOf = ({ data }: Call) => Object.keys(data.accounts);

export const sso: Routes = {
  // No session is kept here, so there is nothing to end: go on to the sign-in form.
  'GET /logout': ({ query, market }) => {
    const next = parsed(query.get('redirect_uri') ?? '');
    if (!next?.pathname.endsWith(`/sso/${market}${AUTHORISATION}`)) {
      throw badRequest('redirect_uri must be the authorisation page');
    }
    const webRedirect = query.get('web_redirect');
    if (webRedirect) next.searchParams.set('web_redirect', webRedirect);
    // Only the query is taken over from redirect_uri. The target is a path, so the redirect stays
    // on this host whatever host the address named.
    return redirect(`/sso/${market}${AUTHORISATION}${next.search}`);
  },

  [`GET ${AUTHORISATION}`]: (call) => {
    const request = pick(call.query);
    if (call.query.get('response_type') !== 'code') throw badRequest('Unknown response_type');
    if (call.query.get('code_challenge_method') !== 'S256') {
      throw badRequest('code_challenge_method must be S256');
    }
    checkRequest(call, request);
    return page(loginPage({ hidden: request, samples: samplesOf(call) }));
  },

  'POST /oauth/v2/login': (call) => {
    const form = new URLSearchParams(String(call.body));
    const request = pick(form);
    checkRequest(call, request);
    const email = (form.get('email') ?? '').trim().toLowerCase();
    const account = call.data.accounts[email];
    // An unknown email and a wrong password get the same answer, with the request kept in the form
    // for another try.
    if (!account || account.password !== form.get('password')) {
      const error = 'Wrong email or password.';
      return page(loginPage({ hidden: request, email, error, samples: samplesOf(call) }), 401);
    }
    const code = issueCode(call.data, email, call.market, request.code_challenge ?? '');
    const answer = new URLSearchParams({ code, state: request.state ?? '' });
    const url = `${REDIRECT}?${answer}`;
    return request.web_redirect
      ? page(handBackPage(url, webOrigin(request.web_redirect)))
      : redirect(url);
  },

  'POST /oauth/v2/token': exchange,
};
