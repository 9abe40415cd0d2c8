/*
 * Declares file opening, upload and successful upload as separate bare event names.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'EHR_FILES',
  actions: {
    fileOpen: 'file_open',
    fileUpload: 'file_upload',
    uploadSuccessful: 'upload_successful',
  },
} satisfies TrackingCategoryDefinition;
