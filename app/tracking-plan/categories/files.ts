/*
 * Names the tracked actions on files and documents, as bare strings where a name is enough and as
 * objects where properties or tools are set.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * One object shared by six entries, print to documentFeedback; a change here reaches them all, but
 * not the entries with their own tools.
 */
const tools = { mp: true };

/**
 * Older-style hyphens and underscores coexist: 'rename-file' but 'add_file', so copy each string
 * exactly.
 */
export default {
  name: 'files',
  description: 'Anything related to files.',
  actions: {
    uploadSuccessful: 'upload-successful',
    uploadFailure: 'upload-failure',
    cancelUpload: 'cancel-upload',
    deleteFile: 'delete-file',
    downloadFile: 'download-file',
    previewFile: 'preview-file',
    renameFile: {
      name: 'rename-file',
      properties: {
        fileId: { type: 'number' },
        patientId: { type: 'number' },
      },
      tools: { mp: true, ga: true },
    },
    print: { name: 'print', tools },
    share: { name: 'share', tools },
    searchDocument: { name: 'search_document', tools },
    createDocumentStart: { name: 'create_document_start', tools },
    createDocument: {
      name: 'create_document',
      properties: {
        template: { type: 'string' },
      },
      tools,
    },
    documentFeedback: { name: 'document_feedback', tools },
    shareWithPatient: { name: 'share_with_patient', tools: { mp: false, ga: true, hs: false } },
    addFile: { name: 'add_file', tools: { ga: true } },
    addFileSuccess: {
      name: 'add_file_success',
      properties: {
        number_of_files: { type: 'string' },
      },
      tools: { ga: true },
    },
  },
} satisfies TrackingCategoryDefinition;
