/*
 * Takes uploads in exchange for a single-use token and records each file's name, type and size,
 * not its content.
 */
import { multipart } from '../http/multipart';
import { Refusal } from '../http/refusal';
import type { Routes } from '../http/router';

/** The link's token lets one set of pictures in; nobody is signed in here. */
export const openFileRoutes: Routes = {
  'POST /api/files/token': ({ data, query, headers, raw }) => {
    const token = query.get('token') ?? '';
    if (!Object.hasOwn(data.uploadTokens, token)) throw new Refusal(401, 'Invalid upload token');
    const files = multipart(headers['content-type'], raw).filter(({ field }) => field === 'files');
    if (!files.length) throw new Refusal(400, 'Required: files');
    // Deleted only once files are found, so a request without them leaves the token usable for
    // another try.
    delete data.uploadTokens[token];
    for (const { fileName, type, content } of files) {
      data.uploads.push({ name: fileName, type, bytes: content.length });
    }
  },
};
