import { setupLocale } from '../localisation';

export * from './comparing';
export type { DateInput } from './dayjs';
export * from './formats';
export * from './formatting';
export * from './parsing';
export * from './reading';
export * from './shifting';

// Dates need their locale from the first one on; on phones it is there at once.
void setupLocale().catch(() => undefined);
