/*
 * Declares four events of the import: its start, its dismissal, and the acceptance or cancelling
 * of the consent step. Only the acceptance carries a property, the boolean mkt_consent_accepted.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true };

export default {
  name: 'PATIENTS_CONTACTS_IMPORT',
  description: "The import of the phone's contacts as patients.",
  actions: {
    importDismissed: { name: 'import_dismiss', tools },
    importInitiated: { name: 'import_init', tools },
    gdprAcceptance: {
      name: 'gpdr_accept',
      properties: {
        mkt_consent_accepted: { type: 'boolean' },
      },
      tools,
    },
    gdprCancelled: { name: 'gpdr_cancel', tools },
  },
} satisfies TrackingCategoryDefinition;
