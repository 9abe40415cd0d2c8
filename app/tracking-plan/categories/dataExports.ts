/*
 * Declares one export event that records which kind of data was exported and by which doctor;
 * export_type accepts any string, not a fixed list.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'DATA_EXPORTS',
  description: "A doctor's export of practice data.",
  actions: {
    exportData: {
      name: 'export_data',
      properties: {
        export_type: { type: 'string', description: 'which kind of data was exported' },
        kelvora_user_id: { type: 'number', description: "the doctor's id" },
      },
      tools: { mp: true },
    },
  },
} satisfies TrackingCategoryDefinition;
