/*
 * Declares one event for saving working periods, with its tool flags inline because nothing else
 * shares them.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'WORKPERIODS_SETTINGS',
  description: 'The saving of working periods on their settings page.',
  actions: {
    saveWorkperiods: { name: 'save_workperiods', tools: { mp: false, ga: true, hs: false } },
  },
} satisfies TrackingCategoryDefinition;
