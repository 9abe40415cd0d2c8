/*
 * Declares the events for viewing and deleting documents. Deleting all has a start and a confirm,
 * so cancelled attempts can be counted, while deleting one has a single event.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { ga: true };

export default {
  name: 'ZX_DOCUMENTS',
  description: 'The documents section of Pallinor.',
  actions: {
    visualizeDocument: { name: 'visualize_document', tools },
    downloadDocument: { name: 'download_document', tools },
    deleteDocument: { name: 'delete_document', tools },
    selectAll: { name: 'select_all', tools },
    deleteAllStart: { name: 'delete_all_start', tools },
    deleteAllConfirm: { name: 'delete_all_confirm', tools },
  },
} satisfies TrackingCategoryDefinition;
