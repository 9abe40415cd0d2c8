/** The first character in upper case, the rest unchanged. */
export const getCapitalisedString = (text: string) =>
  text.charAt(0).toLocaleUpperCase() + text.slice(1);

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

/** "Óscar" as "Oscar", to compare and to sort what people write with and without accents. */
export const withoutAccents = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '');
