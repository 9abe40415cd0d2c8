/*
 * Stands in for the page where a doctor sets up online payments. Opening it shows a single button,
 * which posts to the finished route with the same token; that marks the account as pending and
 * notes the time, from which the wait for approval is counted.
 */
import { setPaymentState } from '../data/payments';
import { nowIn } from '../data/time';
import type { Call } from '../http/call';
import type { Routes } from '../http/router';
import { event, messagePage } from '../outside/messagePages';
import { accountOf } from '../sso/tokens';

const TOKEN = 'qv-revenue-token';
const path = '/payments/onboarding';

/** A browser can't set a header for a page: there the token stands in the address. */
function readToken({ data, market, headers, query }: Call) {
  // The header wins over the address.
  const token = String(headers[TOKEN] ?? query.get(TOKEN) ?? '');
  // Wrapped as a bearer header so that accountOf can check it like any other sign-in.
  const account = accountOf({ data, market, headers: { authorization: `Bearer ${token}` } });
  return { token, account };
}

export const paymentsOnboarding: Routes = {
  [`GET ${path}`]: (call) => {
    // Read before the page is built, so that a request without a valid token gets 401 and no page.
    const { token } = readToken(call);
    return messagePage('Online payments', 'Here the doctor enters a bank account.', [
      {
        label: 'Finish',
        text: event('ONBOARDING_FINISHED'),
        tells: `onboarding/finished?${TOKEN}=${encodeURIComponent(token)}`,
      },
    ]);
  },
  [`POST ${path}/finished`]: (call) => {
    const { account } = readToken(call);
    setPaymentState(account, 'pending');
    account.payments.submittedAt = nowIn(call.data);
  },
};
