import type { ApolloClient } from '@apollo/client';

import { loc } from '@/core/localisation';
import { CREATE_REFERRAL_URL, GET_REFERRAL_PROGRAM_LINK } from '@/store/referral/queries';

const WAITS = 10;
const WAIT = 1000;

/** The marketplace has promised a link that doesn't come: asking once more helps. */
export class ReferralUrlCreationError extends Error {
  name = 'ReferralUrlCreationError';
}

async function readLink(client: ApolloClient, customerId: string, fetchPolicy?: 'network-only') {
  const { data } = await client.query({
    query: GET_REFERRAL_PROGRAM_LINK,
    variables: { id: customerId },
    fetchPolicy,
  });
  return data?.customer?.referralUrl;
}

/** The marketplace makes links in the background, so that a new one has to be waited for. */
async function createLink(client: ApolloClient, customerId: string) {
  await client.mutate({ mutation: CREATE_REFERRAL_URL, variables: { input: { customerId } } });
  for (let waits = 0; waits < WAITS; waits += 1) {
    const link = await readLink(client, customerId, 'network-only');
    if (link) return link;
    await new Promise((resolve) => setTimeout(resolve, WAIT));
  }
  throw new ReferralUrlCreationError(loc.t('referral_program_invitation_error_message_toast'));
}

/** The doctor's own link, which is made if there is none yet. */
export async function getReferralLink(client: ApolloClient, customerId: string) {
  const link =
    (await readLink(client, customerId)) ??
    // It may only be missing from what the app remembers.
    (await readLink(client, customerId, 'network-only')) ??
    (await createLink(client, customerId));
  return link.url ? markAsOurs(link.url) : undefined;
}

/** Tells the marketplace that the invitation came from this app. */
export function markAsOurs(link: string): string {
  // By hand, since a phone's URL can't change its query.
  const [, address, query = '', fragment = ''] =
    /^(https?:\/\/[^/?#\s][^?#\s]*)(?:\?([^#]*))?(#.*)?$/i.exec(link) ?? [];
  if (!address) throw new Error('The invitation is no link');
  const parameters = new URLSearchParams(query);
  parameters.set('source', 'mobile-saas');
  return `${address}?${parameters}${fragment}`;
}
