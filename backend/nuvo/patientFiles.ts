/*
 * Stores, lists, renames, deletes and returns the files of a patient, and the patient's picture.
 * Each route first asks `patientFor` whether the account may see the patient; renaming and
 * deleting also require that the account uploaded the file. Both kinds of upload pass through
 * `readUpload`, which yields base64 text for the data, and `bytes` turns that back into a binary
 * reply.
 */
import { nowIn } from '../data/time';
import type { PatientFile } from '../data/types';
import type { Call } from '../http/call';
import { fields, find, text } from '../http/checks';
import { multipart } from '../http/multipart';
import { badRequest, notAllowed, notFound } from '../http/refusal';
import { Reply } from '../http/reply';
import type { Routes } from '../http/router';
import { newId } from './access';
import { patientFor } from './patientAccess';

/**
 * Counted on the decoded bytes, before base64 makes them a third longer; a file of exactly this
 * size still passes.
 */
const MOST_BYTES = 10_240_000;

/**
 * Keys are in lower case with their dot, as `readUpload` gives extensions. A file with another
 * extension is stored and later sent as plain bytes, but is refused as a picture.
 */
const types: Record<string, string> = {
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.gif': 'image/gif',
  '.txt': 'text/plain; charset=utf-8',
};

/**
 * Leaves out the content, so that a list of files doesn't carry their bytes. `isModifiable`
 * follows the same rule as `ownFile`.
 */
function fileRecord({ account }: Call, { patientId: _, content: __, ...file }: PatientFile) {
  return { ...file, isModifiable: file.userId === account.id, source: null };
}

function fileFor(call: Call): PatientFile {
  const patient = patientFor(call, call.params.id);
  const file = find(call.data.files, call.params.fileId, 'File');
  // A file of another patient answers just like a missing one, even if the account may see both
  // patients.
  if (file.patientId !== patient.id) throw notFound('File');
  return file;
}

function ownFile(call: Call): PatientFile {
  const file = fileFor(call);
  if (file.userId !== call.account.id) throw notAllowed();
  return file;
}

/** The file's bytes, either as the whole body or as the only part of a form. */
function readUpload({ headers, raw }: Call) {
  // The name travels as base64 after `fileName=`, so accents and other letters survive the header.
  const [, encoded] = /^fileName=(.+)$/.exec(String(headers['kelvora-file'] ?? '')) ?? [];
  if (!encoded) throw badRequest('Required: the header Kelvora-File with the fileName');
  const name = Buffer.from(encoded, 'base64').toString();
  // The start of the body tells a form from a bare file. Latin-1 maps each byte to one character,
  // so binary content can be searched too.
  const isForm = raw.toString('latin1', 0, 200).includes('Content-Disposition: form-data');
  const [part] = isForm ? multipart(headers['content-type'], raw) : [];
  const content = part?.content ?? raw;
  if (!content.length) throw badRequest('The file is empty');
  if (content.length > MOST_BYTES) throw badRequest('The file is too big');
  // "Scan.PDF" becomes "Scan" and ".pdf". A dot in first place starts no extension: ".notes" stays
  // whole.
  const dot = name.lastIndexOf('.');
  return {
    fileName: dot > 0 ? name.slice(0, dot) : name,
    fileExtension: dot > 0 ? name.slice(dot).toLowerCase() : '',
    content: content.toString('base64'),
  };
}

const bytes = (type: string, content: string) =>
  new Reply(200, Buffer.from(content, 'base64'), { 'Content-Type': type });

export const patientFileRoutes: Routes = {
  'GET /api/patients/{id}/files': (call) => {
    const { id } = patientFor(call, call.params.id);
    // Newest first; the upload times are compared as text.
    return Object.values(call.data.files)
      .filter(({ patientId }) => patientId === id)
      .sort((a, b) => (a.uploadedAt > b.uploadedAt ? -1 : 1))
      .map((file) => fileRecord(call, file));
  },
  'POST /api/patients/{id}/files': (call) => {
    const patient = patientFor(call, call.params.id);
    const file = {
      id: newId(call.data),
      patientId: patient.id,
      uploadedAt: nowIn(call.data),
      userName: call.account.name,
      userId: call.account.id,
      ...readUpload(call),
    };
    call.data.files[file.id] = file;
    return fileRecord(call, file);
  },
  'GET /api/patients/{id}/files/{fileId}': (call) => {
    const { fileExtension, content } = fileFor(call);
    return bytes(types[fileExtension] ?? 'application/octet-stream', content);
  },
  'PUT /api/patients/{id}/files/{fileId}/name': (call) => {
    const file = ownFile(call);
    const name = text(fields(call.body, 'name').name, 'name').trim();
    // Checked after trimming, so a name of blanks alone is refused. The extension is kept apart
    // and stays as it was.
    if (!name) throw badRequest('Required: name');
    file.fileName = name;
    return fileRecord(call, file);
  },
  'DELETE /api/patients/{id}/files/{fileId}': (call) => {
    const { id } = ownFile(call);
    delete call.data.files[id];
    return { id };
  },

  'GET /api/patients/{id}/picture': (call) => {
    const { id } = patientFor(call, call.params.id);
    const { type, content } = find(call.data.pictures, id, 'Picture');
    return bytes(type, content);
  },
  'POST /api/patients/{id}/picture': (call) => {
    const { id } = patientFor(call, call.params.id);
    const { fileExtension, content } = readUpload(call);
    const type = types[fileExtension] ?? '';
    if (!type.startsWith('image/')) throw badRequest('The picture must be an image');
    // Kept under the patient's id, so a new picture replaces the one before.
    call.data.pictures[id] = { type, content };
    return { id };
  },
};
