/*
 * Declares the events of a data import, from its start through choosing, refusing and removing
 * files to the upload result and the end of the flow. Every event carries doctor_id, which lets
 * the steps of one doctor be joined together.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by every action in the category. It states ga alone and leaves the other tools
 * unmentioned, rather than setting them to false as some categories do.
 */
const tools = { ga: true };

/**
 * The outcome is split into three events, for all, some or no files uploaded, and each has the
 * same two counts. Five files of which three succeed fit some_files_uploaded_modal, with
 * number_files_uploaded 3 and number_files_failed 2.
 */
export default {
  name: 'DOCTOR_IMPORTATION_FLOW',
  description: 'The data-import flow of the web application.',
  actions: {
    importInitiated: {
      name: 'import_initiated',
      properties: {
        doctor_id: { type: 'number' },
        origin: { type: 'string' },
      },
      tools,
    },
    selectFilesByDragAndDrop: {
      name: 'select_files_by_drag_and_drop',
      properties: {
        doctor_id: { type: 'number' },
      },
      tools,
    },
    selectFilesByFilesMenu: {
      name: 'select_files_by_files_menu',
      properties: {
        doctor_id: { type: 'number' },
      },
      tools,
    },
    invalidFileSelected: {
      name: 'invalid_file_selected',
      properties: {
        doctor_id: { type: 'number' },
        error_type: { type: 'string', description: 'why the file was refused' },
      },
      tools,
    },
    removeSelectedFile: {
      name: 'remove_selected_file',
      properties: {
        doctor_id: { type: 'number' },
      },
      tools,
    },
    openSupportedFormatsModal: {
      name: 'open_supported_formats_modal',
      properties: {
        doctor_id: { type: 'number' },
      },
      tools,
    },
    allFilesUploadedModal: {
      name: 'all_files_uploaded_modal',
      properties: {
        doctor_id: { type: 'number' },
        number_files_uploaded: { type: 'number' },
        number_files_failed: { type: 'number' },
      },
      tools,
    },
    someFilesUploadedModal: {
      name: 'some_files_uploaded_modal',
      properties: {
        doctor_id: { type: 'number' },
        number_files_uploaded: { type: 'number' },
        number_files_failed: { type: 'number' },
      },
      tools,
    },
    noneFilesUploadedModal: {
      name: 'none_files_uploaded_modal',
      properties: {
        doctor_id: { type: 'number' },
        number_files_uploaded: { type: 'number' },
        number_files_failed: { type: 'number' },
      },
      tools,
    },
    importFlowFinished: {
      name: 'import_flow_finished',
      properties: {
        doctor_id: { type: 'number' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
