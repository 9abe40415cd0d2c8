import { toPlain } from '@/core/utils/texts';
import type { PatientRow } from '@/store/patients/types';

const toDigits = (text: string) => text.replace(/\D/g, '');

/** Whether the server will surely find the patient by this text: by parts of the name or the phone. */
export function matchesSearch({ firstName, lastName, phone }: PatientRow, searchText: string) {
  const name = toPlain(`${firstName ?? ''} ${lastName ?? ''}`);
  const words = toPlain(searchText).split(/\s+/);
  const digits = toDigits(searchText);
  return (
    words.every((word) => name.includes(word)) ||
    (digits.length > 2 && toDigits(phone ?? '').includes(digits))
  );
}
