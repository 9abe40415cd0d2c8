import { format, now, SHORT_FILE_DATE_FORMAT } from '@/core/dates';
import { loc } from '@/core/localisation';
import { encodeFiles } from '@/platform/formFile';
import { httpFetch } from '@/platform/http';
import { getStoreClient } from '@/store';
import { ENVIRONMENT, getEndpointByCountryCode } from '@/store/environment';
import { GET_TEST_PROPERTIES } from '@/store/general/queries';

import type { Capture } from './captures';

export interface UploadTarget {
  /** Lets one set of pictures in, in place of a login. */
  token: string;
  /** The market in any case; without one the default market's host takes the pictures. */
  env?: string;
}

async function getUploadUrl({ token, env = '' }: UploadTarget) {
  const client = await getStoreClient();
  const { isCandidate } = client.readQuery({ query: GET_TEST_PROPERTIES }) ?? {};
  const environment = isCandidate ? ENVIRONMENT.candidate : ENVIRONMENT.production;
  const path = `/api/files/token?token=${token}`;
  return getEndpointByCountryCode(environment, env.toLowerCase(), path);
}

function getCaptureName() {
  const [app, image] = [loc.t('qr_section_main_title'), loc.t('attach_files_image_name')];
  return `${app} ${image} ${format(now(), SHORT_FILE_DATE_FORMAT)}.jpg`;
}

/** Goes past the store client: its headers would tell who is signed in on this device. */
export async function uploadCaptures(captures: Capture[], target: UploadTarget) {
  const headers = new Headers({ Accept: 'application/json' });
  const files = captures.map(({ uri, name = getCaptureName(), type = 'image/jpeg' }) => ({
    field: 'files',
    path: uri,
    fileName: name,
    type,
  }));
  const body = await encodeFiles(files, headers);
  const response = await httpFetch(await getUploadUrl(target), {
    method: 'POST',
    headers,
    credentials: 'omit',
    body,
  });
  if (!response.ok) throw new Error(`Upload refused: status ${response.status}`);
}
