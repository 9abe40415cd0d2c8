import { loc } from '../localisation';

const EMAIL =
  /^(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[A-Za-z0-9-]+\.)+[A-Za-z]{2,})$/;

export const getIsEmailValid = (text: string): boolean => EMAIL.test(text);

export const getIsEmpty = (value: unknown): boolean => !value;

/** The first letters of up to three words. */
export function getInitials(name?: string | null): string {
  const letters = (name ?? '').split(' ').map((word) => word.charAt(0));
  return letters.join('').slice(0, 3).toUpperCase();
}

export const errorMessages = {
  get required() {
    return loc.t('el_campo_es_obligatorio');
  },
  get email() {
    return loc.t('el_campo_no_tiene_el_formato_correcto');
  },
};
