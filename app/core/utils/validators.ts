/*
 * Checks values, supplies the messages for two kinds of failure and takes initials from a name.
 */
import { loc } from '../localisation';
import { toCapitals } from './texts';

/**
 * Before the @ stand parts joined by single dots, or anything in quotes; after it four groups of
 * digits in brackets, or a domain whose last part is two or more letters.
 */
const EMAIL =
  /^(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[A-Za-z0-9-]+\.)+[A-Za-z]{2,})$/;

export const getIsEmailValid = (text: string): boolean => EMAIL.test(text);

/**
 * 0, false and NaN count as empty too, while an empty list doesn't.
 */
export const getIsEmpty = (value: unknown): boolean => !value;

/** The first letters of some words; one outside the basic plane is two units long. */
export const getInitials = (name?: string | null, most = 3): string =>
  toCapitals(
    (name ?? '')
      .split(' ')
      .flatMap((word) => Array.from(word).slice(0, 1))
      .slice(0, most)
      .join(''),
  );

/**
 * Getters, so that each text is looked up when it is read and not once when the module loads.
 */
export const errorMessages = {
  get required() {
    return loc.t('el_campo_es_obligatorio');
  },
  get email() {
    return loc.t('el_campo_no_tiene_el_formato_correcto');
  },
};
