import type table from './en-US.json';

type Hyphened<Text extends string> = Text extends `${infer Word}_${infer Rest}`
  ? `${Word}-${Hyphened<Rest>}`
  : Text;

type RowKey = keyof typeof table;

/** The name of a text; "-" may stand for every "_". */
export type TranslationKey = RowKey | Hyphened<RowKey>;
