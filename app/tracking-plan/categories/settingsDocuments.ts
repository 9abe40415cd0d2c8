/*
 * Describes the events of managing document templates: creating, editing, deleting and uploading
 * them, and tying them to services. Template edits, creation and deletion have a start event and a
 * completion event, so abandoned attempts show up as the difference between the two.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Covers the first nine actions; the upload and tmpl ones turn mp off and ga on in objects of
 * their own.
 */
const tools = { mp: true };

/**
 * In templateInsertVariable the outer type is the property's name and the inner one its data type.
 */
export default {
  name: 'SETTINGS_DOCUMENTS',
  description: 'The document templates in the settings of the practice-management web application.',
  actions: {
    deleteTemplateStart: { name: 'delete_template_start', tools },
    deleteTemplate: { name: 'delete_template', tools },
    editTemplateStart: { name: 'edit_template_start', tools },
    editTemplate: { name: 'edit_template', tools },
    createTemplateStart: {
      name: 'create_template_start',
      properties: {
        origin: { type: 'string' },
      },
      tools,
    },
    createTemplate: { name: 'create_template', tools },
    bannerGuidelines: { name: 'banner_guidelines', tools },
    bannerHelpcenter: { name: 'banner_helpcenter', tools },
    templateInsertVariable: {
      name: 'template_insert_variable',
      properties: {
        type: { type: 'string', description: "the variable's kind" },
      },
      tools,
    },
    uploadTmplStart: { name: 'upload_tmpl_start', tools: { mp: false, ga: true, hs: false } },
    uploadTmpl: { name: 'upload_tmpl', tools: { mp: false, ga: true, hs: false } },
    tmplAddToConfirm: {
      name: 'tmpl_add_to_confirm',
      properties: {
        variant_name: {
          type: 'string',
          values: ['all_services', 'selected_services'],
          description: 'the services to which the template is tied',
        },
      },
      tools: { mp: false, ga: true, hs: false },
    },
    tmplEditName: { name: 'tmpl_edit_name', tools: { mp: false, ga: true, hs: false } },
    tmplRemoveConfirm: { name: 'tmpl_remove_confirm', tools: { mp: false, ga: true, hs: false } },
  },
} satisfies TrackingCategoryDefinition;
