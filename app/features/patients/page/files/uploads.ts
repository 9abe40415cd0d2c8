import { getDefaultStore, useAtomValue } from 'jotai';

import { trackEvent } from '@/analytics';
import { pickPhotoFile } from '@/components/files/pickPhotoFile';
import { doctorAtom } from '@/core/forgetting';
import { logErrorFromException } from '@/core/logger';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { readAsBase64, removeFile } from '@/platform/localFiles';
import type { PhotoWishes } from '@/platform/photoPicker';
import { getStoreClient } from '@/store';
import { GET_PATIENT_FILES } from '@/store/patients/queries';

import { namePhoto } from './photoName';
import { UPLOAD_FILE } from './requests';

/** A picture on its way to the server, or waiting for another try. */
export interface Upload {
  patientId: number;
  path: string;
  fileName: string;
  hasFailed: boolean;
}

/** Outlasts the page: a picture that was taken isn't lost with a connection. */
const uploadsAtom = doctorAtom<readonly Upload[]>([]);
const store = getDefaultStore();

const replace = (path: string, ...next: Upload[]) =>
  store.set(uploadsAtom, (all) => [...all.filter((upload) => upload.path !== path), ...next]);

export function discardUpload({ path }: Upload) {
  replace(path);
  removeFile(path);
}

/** Also for another try. */
export async function sendUpload(upload: Upload) {
  const { patientId, path, fileName } = upload;
  replace(path, { ...upload, hasFailed: false });
  const client = await getStoreClient();
  try {
    const imageData = await readAsBase64(path);
    await client.mutate({
      mutation: UPLOAD_FILE,
      variables: { patientId, input: { fileName, imageData } },
    });
  } catch (failure) {
    tellNetworkFailure(failure);
    logErrorFromException({ errorFromExceptionValue: failure, errorMessageOrigin: 'UPLOAD_FILE' });
    replace(path, { ...upload, hasFailed: true });
    return;
  }
  trackEvent('files', 'uploadSuccessful', { properties: { patientId, fileExtension: 'jpg' } });
  // It is there, also when the list can't be asked for now.
  const files = { query: GET_PATIENT_FILES, variables: { id: patientId } };
  await client.query({ ...files, fetchPolicy: 'network-only' }).catch(() => undefined);
  discardUpload(upload);
}

export async function addPhoto(patientId: number, wishes: PhotoWishes) {
  const photo = await pickPhotoFile(wishes);
  if (!photo) return;
  await sendUpload({ patientId, path: photo.path, fileName: namePhoto(), hasFailed: false });
}

export const useUploads = (patientId: number) =>
  useAtomValue(uploadsAtom).filter((upload) => upload.patientId === patientId);
