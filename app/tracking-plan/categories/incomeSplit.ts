/*
 * Names the tracked changes to split rules, with add, edit and delete for both general rules and
 * exceptions; addException gives 'add_new_exception'.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'INCOME_SPLIT',
  description: 'The rules by which income is split.',
  actions: {
    addGeneral: 'add_general_rule',
    editGeneral: 'edit_general_rule',
    deleteGeneral: 'delete_general_rule',
    addException: 'add_new_exception',
    editException: 'edit_exception',
    deleteException: 'delete_exception',
  },
} satisfies TrackingCategoryDefinition;
