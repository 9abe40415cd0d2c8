/*
 * Declares one tracked action, 'new_app_install', with no properties or tools.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'FIRST_OPEN',
  description: 'The first opening of a newly installed app.',
  actions: {
    newAppInstall: 'new_app_install',
  },
} satisfies TrackingCategoryDefinition;
