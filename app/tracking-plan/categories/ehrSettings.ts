/*
 * Names the tracked actions of the settings page: opening one of three tabs, or going back.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'EHR_SETTINGS',
  description: 'The settings page of the medical record.',
  actions: {
    layoutsTab: 'layouts_tab',
    back: 'back',
    templatesTab: 'templates_tab',
    paperSectionsTab: 'paper_sections_tab',
  },
} satisfies TrackingCategoryDefinition;
