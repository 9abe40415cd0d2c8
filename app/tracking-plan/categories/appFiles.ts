import type { TrackingCategoryDefinition } from '../types';

const tools = { ga: true };

export default {
  name: 'FILES',
  description: "A patient's files.",
  actions: {
    openOptions: {
      name: 'open_options',
      properties: {
        file_type: { type: 'string', description: 'where the file comes from' },
      },
      tools,
    },
    rename: {
      name: 'rename',
      properties: {
        file_type: { type: 'string' },
      },
      tools,
    },
    download: {
      name: 'download',
      properties: {
        file_type: { type: 'string' },
      },
      tools,
    },
    delete: {
      name: 'delete',
      properties: {
        file_type: { type: 'string' },
      },
      tools,
    },
    openTabYourDocuments: { name: 'open_tab_your_documents', tools },
    openTabReceivedDocuments: { name: 'open_tab_received_documents', tools },
  },
} satisfies TrackingCategoryDefinition;
