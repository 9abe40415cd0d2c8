/*
 * Gives patients their sample files and one portrait. The contents are read once, when the module
 * loads, and rows with the same extension share one base64 string; only the upload times depend on
 * `now`.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { addDays } from '../time';
import type { PatientFile, Picture } from '../types';

const read = (name: string) => readFileSync(join(__dirname, 'files', name)).toString('base64');

/**
 * The keys double as the list of permitted extensions: a row in `sent` with one that is absent
 * here doesn't compile.
 */
const contents = {
  '.pdf': read('blood-test.pdf'),
  '.png': read('electrocardiogram.png'),
  '.jpg': read('chest-x-ray.jpg'),
  '.txt': read('referral-letter.txt'),
  // Too old a format for any viewer.
  '.dcm': Buffer.from('DICM').toString('base64'),
  '': read('referral-letter.txt'),
};

/** Patient, name, kind, days since it came, and whether another doctor sent it. */
const sent: [number, string, keyof typeof contents, number, boolean?][] = [
  [1001, 'Blood test', '.pdf', 40],
  [1001, 'Electrocardiogram', '.png', 40],
  [1001, 'Chest X-ray', '.jpg', 12],
  [1001, 'Referral letter from Dr. Vidal', '.txt', 60, true],
  [1001, 'Scan of the heart, all 214 images, as the hospital of Alcalá sent it', '.dcm', 3],
  [1001, 'letter', '', 700],
  [1004, 'Electrocardiogram', '.png', 1],
  [1025, 'Blutbild "März" & Überweisung', '.pdf', 5],
];

/**
 * Ids follow the position in `sent`, from 3001 on, so a new row belongs at the end. Without the
 * fifth value a row counts as sent by doctor 101.
 */
export const filesAround = (now: string): PatientFile[] =>
  sent.map(([patientId, fileName, fileExtension, days, isForeign], index) => ({
    id: 3001 + index,
    patientId,
    fileName,
    fileExtension,
    uploadedAt: addDays(now, -days),
    userName: isForeign ? 'Dr. Jorge Vidal Campos' : 'Dr. Elena Martín Soler',
    userId: isForeign ? 102 : 101,
    content: contents[fileExtension],
  }));

export const pictures: Record<string, Picture> = {
  1001: { type: 'image/jpeg', content: read('portrait.jpg') },
};
