/*
 * Names the tracked actions of the template editor: creating, saving, and one separate action for
 * each of five kinds of field.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'EHR_SETTINGS_templates_edit',
  description: 'The template editor.',
  actions: {
    createTemplate: 'create_template',
    saveTemplate: 'save_template',
    addFieldText: 'add_field_text',
    addFieldNumber: 'add_field_number',
    addFieldCheckbox: 'add_field_checkbox',
    addFieldRadio: 'add_field_radio',
    addFieldSmart: 'add_field_smart',
  },
} satisfies TrackingCategoryDefinition;
