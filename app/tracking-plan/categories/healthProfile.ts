/*
 * Describes the tracked actions on a health profile's cards and tabs, with a property saying which
 * card or tab was meant.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * The three card actions use the same card_type property, so events can be compared per card. No
 * entry sets tools.
 */
export default {
  name: 'HEALTH_PROFILE',
  description: "A patient's health profile.",
  actions: {
    openCard: {
      name: 'open_card',
      properties: {
        card_type: { type: 'string', description: 'the card' },
      },
    },
    saveCard: {
      name: 'save_card',
      properties: {
        card_type: { type: 'string' },
      },
    },
    closeCard: {
      name: 'close_card',
      properties: {
        card_type: { type: 'string' },
      },
    },
    openSettings: 'open_settings',
    openTab: {
      name: 'open_tab',
      properties: {
        tab_type: { type: 'string', description: 'the tab' },
      },
    },
    verifyEmail: 'verify_email',
  },
} satisfies TrackingCategoryDefinition;
