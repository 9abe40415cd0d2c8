/*
 * Declares the events for viewing and setting permissions and for moving through an onboarding. A
 * preset level and a custom selection have separate events, though both use object_value.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

/**
 * For set_custom, object_value is one string holding the whole list, not an array.
 */
export default {
  name: 'WIDGET_PERMISSIONS',
  description: "The setting of a doctor's permissions in the widget.",
  actions: {
    viewOptions: { name: 'view_options', tools },
    setPermission: {
      name: 'set_permission',
      properties: {
        object_value: { type: 'string', description: 'the permission level set' },
      },
      tools,
    },
    setCustom: {
      name: 'set_custom',
      properties: {
        object_value: { type: 'string', description: 'the list of permissions set' },
      },
      tools,
    },
    openOnboarding: { name: 'open_onboarding', tools },
    closeOnboarding: { name: 'close_onboarding', tools },
    nextStepOnboarding: { name: 'next_step_onboarding', tools },
  },
} satisfies TrackingCategoryDefinition;
