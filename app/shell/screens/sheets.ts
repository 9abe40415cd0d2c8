import { registerSheets } from '@/components/sheets';

/** The features' bottom sheets: `[SHEETS_IDS.NAME]: async () => (await import('...')).TheSheet`. */
registerSheets({});
