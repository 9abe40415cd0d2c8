/*
 * Turns a stored field value into plain words, which `saveEpisode` uses to describe a field's
 * value.
 */
import { toPlainText } from '@/components/inputs/html/toPlainText';
import { readDiagnosis, readExamination } from '@/store/records/fieldValues';
import { type CustomField, FIELD_TYPES } from '@/store/records/types';

/** What a field holds, without its formats. */
export function readWords({ type }: CustomField, value: unknown) {
  // Codes come first: A1 and B2 with the text "cough" give "A1 B2 cough". Empty parts leave no
  // spaces behind.
  if (type === FIELD_TYPES.DIAGNOSIS) {
    const diagnosis = readDiagnosis(value);
    return [...diagnosis.codes, toPlainText(diagnosis.value)].filter(Boolean).join(' ');
  }
  if (type === FIELD_TYPES.CLINICAL_EXAMINATION) {
    const { text, exams } = readExamination(value);
    const descriptions = exams.map(({ description }) => toPlainText(description ?? ''));
    return [text, ...descriptions].filter(Boolean).join('\n');
  }
  // Anything but a string, such as null, reads as empty.
  return typeof value === 'string' ? toPlainText(value) : '';
}
