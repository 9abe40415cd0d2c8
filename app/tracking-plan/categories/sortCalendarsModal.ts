/*
 * Declares the events of the calendar-sorting dialog, keeping a changed order apart from a saved
 * one, so a rearrangement that is abandoned can still be seen.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by all four actions; only mp is named, and the other flags are left out rather than set
 * to false.
 */
const tools = { mp: true };

export default {
  name: 'SORT_CALENDARS_MODAL',
  description: 'The dialog in which a user arranges their calendars in a chosen sequence.',
  actions: {
    closeModal: { name: 'close_modal', tools },
    resetDefaultOrder: { name: 'reset_default_order', tools },
    saveNewOrder: { name: 'save_new_order', tools },
    changeOrder: { name: 'change_order', tools },
  },
} satisfies TrackingCategoryDefinition;
