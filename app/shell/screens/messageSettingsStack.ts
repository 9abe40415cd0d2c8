/*
 * Lists the screens of the message settings, four with their own import and two editors taken
 * straight from tabStack. Those two rows are the same objects, so a change to their load or newFor
 * in tabStack.ts takes effect here as well.
 */
import {
  MESSAGE_AUTOMATIC_KEY,
  MESSAGE_PROFILE_KEY,
  MESSAGE_SETTINGS_SCREEN_KEY,
  MESSAGES_EDIT_CUSTOM_TEMPLATE,
  MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW,
  MESSAGES_TEMPLATES_KEY,
} from '@/navigation/screens/messages';

import type { ScreenTable } from './table';
import { tabStack } from './tabStack';

/** The settings of the messages tab. Its editors are those that a conversation opens too. */
export const messageSettingsStack = {
  [MESSAGE_SETTINGS_SCREEN_KEY]: {
    load: async () =>
      (await import('@/features/templates/settings/MessagesSettings')).MessagesSettings,
  },
  [MESSAGES_TEMPLATES_KEY]: {
    load: async () =>
      (await import('@/features/templates/settings/MessagesTemplates')).MessagesTemplates,
  },
  [MESSAGES_EDIT_CUSTOM_TEMPLATE]: tabStack[MESSAGES_EDIT_CUSTOM_TEMPLATE],
  [MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW]: tabStack[MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW],
  [MESSAGE_AUTOMATIC_KEY]: {
    load: async () =>
      (await import('@/features/templates/settings/MessagesAutomatic')).MessagesAutomatic,
  },
  [MESSAGE_PROFILE_KEY]: {
    // Lives in the module of ReplyTimeScreen; whichever of the two is loaded first brings the code
    // of both.
    load: async () =>
      (await import('@/features/templates/settings/ReplyTimeScreen')).MessagesProfile,
  },
} satisfies ScreenTable;
