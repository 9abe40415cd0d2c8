import { setupLocale } from '../localisation';
import * as comparing from './comparing';
import * as formats from './formats';
import * as formatting from './formatting';
import * as parsing from './parsing';
import * as reading from './reading';
import * as shifting from './shifting';

export * from './comparing';
export type { DateInput } from './dayjs';
export * from './formats';
export * from './formatting';
export * from './parsing';
export * from './reading';
export * from './shifting';

// Dates need their locale from the first one on; on phones it is there at once.
void setupLocale().catch(() => undefined);

/** Formats, parses, compares and shifts dates; all times are local unless said otherwise. */
export const DateExt = {
  ...formats,
  ...formatting,
  ...shifting,
  ...reading,
  ...comparing,
  ...parsing,
  date: shifting.startOfDay,
};
