import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'PROFILE',
  description: "The patient app's profile tab.",
  actions: {
    accessFilesSmoketest: 'access_files_smoketest',
    openHealthProfile: { name: 'open_health_profile', tools },
    openFiles: { name: 'open_files', tools },
    openSettings: { name: 'open_settings', tools },
    openSavedSpecialist: { name: 'open_saved_specialist', tools },
    closeSuggestedCard: { name: 'close_suggested_card', tools },
  },
} satisfies TrackingCategoryDefinition;
