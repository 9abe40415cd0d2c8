import { getCurrentCulture } from '../localisation';

/** In the user's language: a Turkish "i" becomes "İ". */
export const toCapitals = (text: string) => text.toLocaleUpperCase(getCurrentCulture());

/** The first character in upper case, the rest unchanged. */
export const getCapitalisedString = (text: string) => toCapitals(text.charAt(0)) + text.slice(1);

export interface PersonName {
  firstName?: string | null;
  lastName?: string | null;
  surnameFirst?: boolean;
}

/** The one way to write a patient's name. */
export function getPatientFullName({ firstName, lastName, surnameFirst = false }: PersonName) {
  const parts = surnameFirst ? [lastName, firstName] : [firstName, lastName];
  return parts
    .map((part) => getCapitalisedString(part?.trim() ?? ''))
    .filter(Boolean)
    .join(' ');
}

/** Letters of their own to Unicode, which takes nothing off them. */
const plainLetters: Record<string, string> = { ł: 'l', Ł: 'L', ı: 'i', ß: 'ss' };

/** "Óscar" as "Oscar", to compare and to sort what people write with and without accents. */
export const withoutAccents = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replace(/[łŁıß]/g, (letter) => plainLetters[letter] ?? letter);

/** The same for "OSCAR": what a search compares. */
export const toPlain = (text: string) => withoutAccents(text).toLowerCase();

/** The first letters of some words; one outside the basic plane is two units long. */
export const getInitials = (name?: string | null, most = 3): string =>
  toCapitals(
    (name ?? '')
      .split(' ')
      .flatMap((word) => Array.from(word).slice(0, 1))
      .slice(0, most)
      .join(''),
  );
