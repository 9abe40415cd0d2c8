/*
 * Sends one mutation through the real client with a mocked fetch and holds back its 401 until the
 * token has changed. The number of fetches then tells whether the change was sent again.
 */
import { setStateAuthTokens } from '@/core/session/tokens';
import { httpFetch } from '@/platform/http';
import { getStoreClient } from '@/store';

import { gql } from '../document';
import { dropOpenOperations } from './openOperations';

jest.mock('@/platform/http');

// The store client looks for a browser's developer tools.
Object.assign(window, { navigator: { userAgent: '' } });

const SAVE = gql`
  mutation Save($input: Note) {
    save(input: $input) @rest(type: "Note", path: "/notes", method: "POST") {
      id
    }
  }
`;

const settle = () => new Promise((resolve) => setTimeout(resolve, 50));

test.each([
  ['is sent again with the renewed token', false, 2],
  ["isn't sent in the next user's name after a logout", true, 1],
])('a change that is refused late %s', async (_, isLoggedOut, times) => {
  // Replaced at once, since a promise runs its executor immediately.
  let refuse = (_response: Response) => {};
  const refusal = new Promise<Response>((resolve) => {
    refuse = resolve;
  });
  // The reset drops calls counted in the previous case; the first fetch gets the held refusal,
  // later ones succeed.
  jest.mocked(httpFetch).mockReset().mockReturnValueOnce(refusal);
  jest.mocked(httpFetch).mockResolvedValue(new Response('{"id":1}'));
  setStateAuthTokens({ accessToken: 'first', tokenType: 'Bearer' });

  const client = await getStoreClient();
  // A dropped operation rejects, which is expected here.
  const save = client.mutate({ mutation: SAVE, variables: { input: {} } }).catch(() => undefined);
  await settle();
  if (isLoggedOut) dropOpenOperations();
  setStateAuthTokens({ accessToken: 'second', tokenType: 'Bearer' });
  refuse(new Response('{}', { status: 401 }));
  await save;
  await settle();
  // Two means the refused request and its repeat, one the refused request alone.
  expect(httpFetch).toHaveBeenCalledTimes(times);
});
