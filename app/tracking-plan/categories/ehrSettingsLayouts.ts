/*
 * Names what can be tracked on layouts, from showing to saving.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * The name mixes upper and lower case, and comparisons must keep that.
 */
export default {
  name: 'EHR_SETTINGS_layouts',
  description: 'The layouts of the medical-record settings.',
  actions: {
    showLayout: 'show_layout',
    editLayout: 'edit_layout',
    backToLayouts: 'back_to_layouts',
    printLayout: 'print_layout',
    saveLayout: 'save_layout',
  },
} satisfies TrackingCategoryDefinition;
