import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: true };

export default {
  name: 'QUOTES',
  description: 'Quotes for patients in the practice-management application.',
  actions: {
    create: 'create',
    createStart: { name: 'create_start', tools },
    changeStatus: {
      name: 'change_status',
      properties: {
        quote_id: { type: 'number' },
      },
      tools,
    },
    edit: {
      name: 'edit',
      properties: {
        location: {
          type: 'string',
          description: 'the view it was edited from, the quote list or the quote details',
        },
        quote_id: { type: 'number' },
      },
      tools,
    },
    duplicate: 'duplicate',
    delete: {
      name: 'delete',
      properties: {
        quote_id: { type: 'number' },
      },
      tools,
    },
    downloadPdf: {
      name: 'download_pdf',
      properties: {
        origin: {
          type: 'string',
          description: 'the view it was downloaded from, the quote list or the quote details',
        },
        quote_id: { type: 'number' },
      },
      tools,
    },
    openQuoteDetail: {
      name: 'open_quote_detail',
      properties: {
        quote_id: { type: 'number' },
      },
      tools,
    },
    sendQuote: {
      name: 'send_quote',
      properties: {
        origin: {
          type: 'string',
          description: 'the view it was sent from, the quote list or the quote details',
        },
        channel: { type: 'string', description: 'e-mail or another channel' },
        quote_id: { type: 'number' },
      },
      tools,
    },
    saveModification: {
      name: 'save_modification',
      properties: {
        quote_id: { type: 'number' },
      },
      tools,
    },
    visitHelpCenter: { name: 'visit_help_center', tools: { mp: true, hs: true } },
    patientSearchFilter: {
      name: 'patient_search_filter',
      properties: {
        search_keyword: { type: 'string', description: 'what the user typed' },
      },
      tools,
    },
    selectDateRange: { name: 'select_date_range', tools },
    entityFilter: {
      name: 'entity_filter',
      properties: {
        entity_name: { type: 'string' },
      },
      tools,
    },
    statusFilter: {
      name: 'status_filter',
      properties: {
        number_of_status: { type: 'number', description: 'how many statuses were picked' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
