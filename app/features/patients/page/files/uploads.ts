import { atom, getDefaultStore, useAtomValue } from 'jotai';

import { trackEvent } from '@/analytics';
import { rememberDoctor, whenLeaving } from '@/core/forgetting';
import { logErrorFromException } from '@/core/logger';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { listUnsaved } from '@/core/unsaved';
import { readAsBase64, removeFile, spareFile } from '@/platform/localFiles';
import type { PhotoWishes } from '@/platform/photoPicker';
import { getStoreClient } from '@/store';
import { askNow } from '@/store/askNow';
import { GET_PATIENT_FILES } from '@/store/patients/queries';

import { namePhoto } from './photoName';
import { pickPatientPhoto } from './pickPatientPhoto';
import { UPLOAD_FILE } from './requests';

/** A picture on its way to the server, or waiting for another try. */
export interface Upload {
  patientId: number;
  path: string;
  fileName: string;
  hasFailed: boolean;
}

/**
 * Outlasts the page, and a look at another doctor's practice: a picture that was taken isn't lost with a
 * connection.
 */
const uploadsAtom = atom<readonly Upload[]>([]);
const store = getDefaultStore();

const replace = (path: string, ...next: Upload[]) =>
  store.set(uploadsAtom, (all) => [...all.filter((upload) => upload.path !== path), ...next]);

export function discardUpload({ path }: Upload) {
  replace(path);
  removeFile(path);
}

whenLeaving('user', () => store.get(uploadsAtom).forEach(discardUpload));
whenLeaving('session', () => {
  for (const { path } of store.get(uploadsAtom)) spareFile(path);
});
listUnsaved(atom((get) => get(uploadsAtom).map(() => 'kept')));

const readFiles = async (patientId: number) =>
  (await askNow(GET_PATIENT_FILES, { id: patientId }))?.getPatientFiles ?? [];

/** The server may name it without its ending; a file that was renamed to the name's beginning is another. */
async function isThere({ patientId, fileName }: Upload) {
  const names = [fileName, fileName.replace(/\.jpg$/, '')];
  return (await readFiles(patientId)).some((file) => names.includes(file.fileName ?? ''));
}

async function send({ patientId, path, fileName }: Upload, isSameDoctor: () => boolean) {
  const client = await getStoreClient();
  const imageData = await readAsBase64(path);
  // It waits for the return to its doctor: from here on requests act for the next one.
  if (!isSameDoctor()) throw new Error('The doctor has left');
  await client.mutate({
    mutation: UPLOAD_FILE,
    variables: { patientId, input: { fileName, imageData } },
  });
}

/** Also for another try: a picture whose answer was lost is there already, and isn't sent twice. */
export async function sendUpload(upload: Upload) {
  const { patientId, path } = upload;
  const isSameDoctor = rememberDoctor();
  replace(path, { ...upload, hasFailed: false });
  try {
    if (!upload.hasFailed || !(await isThere(upload))) await send(upload, isSameDoctor);
  } catch (failure) {
    // Gone with a logout meanwhile.
    if (!store.get(uploadsAtom).some((waiting) => waiting.path === path)) return;
    tellNetworkFailure(failure);
    logErrorFromException({ errorFromExceptionValue: failure, errorMessageOrigin: 'UPLOAD_FILE' });
    replace(path, { ...upload, hasFailed: true });
    return;
  }
  trackEvent('files', 'uploadSuccessful', { properties: { patientId, fileExtension: 'jpg' } });
  // It is there, also when the list can't be asked for now. The next doctor may not see this patient.
  if (isSameDoctor()) await readFiles(patientId).catch(() => undefined);
  discardUpload(upload);
}

export async function addPhoto(patientId: number, wishes: PhotoWishes) {
  const photo = await pickPatientPhoto(wishes);
  if (!photo) return;
  await sendUpload({ patientId, path: photo.path, fileName: namePhoto(), hasFailed: false });
}

export const useUploads = (patientId: number) =>
  useAtomValue(uploadsAtom).filter((upload) => upload.patientId === patientId);
