/*
 * Tells by country code which features a market has and which document types it offers. The
 * feature checks are functions made from short lists of markets; the document types come from a
 * map, with a default list for other markets. Codes are put in lower case before they are looked
 * up, so the lists and the map's keys must be written that way.
 */
import { loc, type TranslationKey } from './localisation';

const noType = { key: null, labelKey: 'type_of_id_number' } as const;
const idCard = { key: 1, labelKey: 'dni' } as const;
const passport = { key: 0, labelKey: 'passport' } as const;

type DocumentTypeRow = { key: number | null; labelKey: TranslationKey };

const defaultDocumentTypes: readonly DocumentTypeRow[] = [
  noType,
  idCard,
  { key: 2, labelKey: 'nif_cif' },
  passport,
];

/**
 * An empty list is an answer of its own: 'tr' offers no types, as the default steps in just for a
 * missing entry.
 */
const documentTypes = new Map<string, readonly DocumentTypeRow[]>([
  ['pl', [noType, idCard, passport, { key: 2, labelKey: 'parent_pesel' }]],
  ['tr', []],
]);

/** Whether a market is among these, however its code is written. */
const isOneOf =
  (...markets: string[]) =>
  (countryCode?: string | null): boolean =>
    markets.includes((countryCode ?? '').toLowerCase());

/**
 * A missing code is on no list, so these checks say true for null where those made by isOneOf say
 * false.
 */
const isNoneOf = (...markets: string[]) => {
  const isListed = isOneOf(...markets);
  return (countryCode?: string | null): boolean => !isListed(countryCode);
};

export const getShowDataPrivacy = isOneOf('es');
export const getAllowBlockPatient = isNoneOf('mx', 'br');
export const getShowInsurance = isNoneOf('pl');
export const getCanShowEHR = isNoneOf('tr');
export const getShowGpFeatures = isOneOf('it');

/** `key` is the code stored with a patient; null stands for no type chosen. */
export type DocumentType = { key: number | null; docTypeLabel: string };

export function getDocumentTypes(countryCode?: string | null): DocumentType[] {
  const rows = documentTypes.get((countryCode ?? '').toLowerCase()) ?? defaultDocumentTypes;
  // Labels are translated on each call, so they follow the current language.
  return rows.map(({ key, labelKey }) => ({ key, docTypeLabel: loc.t(labelKey) }));
}
