import { getAuthorization } from '@/core/session/tokens';
import { httpFetch } from '@/platform/http';

import { inTime } from '../link/inTime';
import { getPracticeAddress } from '../practiceAddress';
import { isInvalidAccessToken } from '../response/parsedResponse';

/** Whether the server still takes the present token. Asked past the client, which would renew it. */
export async function isTokenAccepted() {
  const answer = await inTime(
    httpFetch(await getPracticeAddress('/api/beat'), {
      method: 'POST',
      headers: { authorization: getAuthorization(), 'content-type': 'application/json' },
      body: '{}',
    }),
  );
  return !isInvalidAccessToken(answer);
}
