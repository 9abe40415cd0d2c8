/*
 * Names three tracked actions on a listed template; creating and saving belong to
 * EHR_SETTINGS_templates_edit.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'EHR_SETTINGS_templates',
  description: 'The template list of the medical-record settings.',
  actions: {
    editTemplate: 'edit_template',
    previewTemplate: 'preview_template',
    removeTemplate: 'remove_template',
  },
} satisfies TrackingCategoryDefinition;
