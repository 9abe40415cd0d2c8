import type table from './en-US.json';

/** The name of a text, as the tables spell it. */
export type TranslationKey = keyof typeof table;
