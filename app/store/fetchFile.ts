/*
 * Fetches a file with the session's authorization and, when the server answers 401, renews that
 * authorization and asks once more.
 */
import { renewAuthorization } from '@/core/session/renewal';
import { getAuthorization } from '@/core/session/tokens';
import { httpFetch } from '@/platform/http';

import { getStoreClient } from './client/getStoreClient';
import { getPracticeAddress } from './practiceAddress';

const UNAUTHORIZED = 401;

/** A picture or a document of the practice, which is no data to keep. Rejects without one. */
export async function fetchFile(path: string): Promise<Response> {
  await getStoreClient();
  const address = await getPracticeAddress(path);
  const ask = (authorization: string) => httpFetch(address, { headers: { authorization } });
  const authorization = getAuthorization();
  const answer = await ask(authorization);
  // Another status, or a renewal that gives nothing, leaves the first answer to be judged below; a
  // second 401 isn't renewed again.
  const renewed = answer.status === UNAUTHORIZED && (await renewAuthorization(authorization));
  const last = renewed ? await ask(renewed) : answer;
  if (!last.ok) throw new Error(`Refused with status ${last.status}`);
  return last;
}
