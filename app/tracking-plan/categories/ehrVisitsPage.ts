/*
 * Names the tracked actions of the visits page, covering episodes, visits, invoices and files.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * 'edit_episode' and 'view_episode' also occur in EHR_VISITS, so only the category name tells them
 * apart.
 */
export default {
  name: 'EHR_visits_page',
  description: "The visits page of the patient's medical record.",
  actions: {
    newEpisode: 'new_episode',
    editVisit: 'edit_visit',
    showNewerEpisodes: 'show_newer_episodes',
    showOlderEpisodes: 'show_older_episodes',
    editEpisode: 'edit_episode',
    viewEpisode: 'view_episode',
    createInvoice: 'create_invoice',
    openInvoice: 'open_invoice',
    viewFile: 'view_file',
    viewPrecheckin: 'view_precheckin',
    personalizeFields: 'personalize_fields',
    createVisit: 'create_visit',
  },
} satisfies TrackingCategoryDefinition;
