/*
 * Declares the events in the life of a reminder: creating, editing, deleting, opening, linking a
 * patient and marking it done or not done. None of them carries properties.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'DAPP_REMINDERS',
  description: "The reminders feature of the doctors' app.",
  actions: {
    creation: { name: 'creation', tools },
    deletion: { name: 'deletion', tools },
    edit: { name: 'edit', tools },
    markAsDone: { name: 'mark_as_done', tools },
    markAsNotDone: { name: 'mark_as_not_done', tools },
    linkPatient: { name: 'link_patient', tools },
    open: { name: 'open', tools },
    openAlert: { name: 'open_alert', tools },
  },
} satisfies TrackingCategoryDefinition;
