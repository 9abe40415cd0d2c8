/*
 * Declares the events for viewing and editing patient data and for managing identity documents;
 * only the document actions carry a tools setting.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: true };

export default {
  name: 'EHR_PATIENT_DATA',
  actions: {
    viewData: 'view_data',
    editData: 'edit_data',
    editDataSaved: 'edit_data_saved',
    addNewAdditionalDocument: { name: 'add_new_additional_document', tools },
    removeDocument: { name: 'remove_document', tools },
    makeDocumentPrimary: { name: 'make_document_primary', tools },
  },
} satisfies TrackingCategoryDefinition;
