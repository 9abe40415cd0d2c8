/*
 * Declares one event as a bare string under a category of its own.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'PATIENTS_CHAT_MENU',
  description: "The start of a new conversation from the patients' chat menu.",
  actions: {
    startNewConversation: 'start_new_conversation',
  },
} satisfies TrackingCategoryDefinition;
