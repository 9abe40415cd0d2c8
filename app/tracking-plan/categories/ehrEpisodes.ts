/*
 * Declares the events of the episodes in a medical record: filtering and sorting, reading, editing
 * and deleting, printing, sending, and viewing the log or timeline. Simple actions are bare names,
 * while those about a particular episode or a print or send step mostly carry properties.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by the actions that have properties; the bare names, including editEpisode and editSaved,
 * are not covered by it.
 */
const tools = { mp: true };

/**
 * Properties repeat in groups. Reading, deleting, the log and the timeline use patientId,
 * episodeId and visitId; the print events share print_origin, print_all and is_related_to_visit.
 * The two send events differ: only sendCta has variant and doctorOrClinicId, and only sendEpisode
 * has patientId, send_all and include_files. Property names mix camelCase and snake_case, so copy
 * them exactly.
 */
export default {
  name: 'EHR_EPISODES',
  actions: {
    filter: 'filter',
    cleanFilter: 'clean_filter',
    sort: 'sort',
    readEpisode: {
      name: 'read_episode',
      properties: {
        patientId: { type: 'number' },
        episodeId: { type: 'number' },
        visitId: { type: 'number' },
      },
      tools,
    },
    editEpisode: 'edit_episode',
    deleteEpisode: {
      name: 'delete_episode',
      properties: {
        patientId: { type: 'number' },
        episodeId: { type: 'number' },
        visitId: { type: 'number' },
      },
      tools,
    },
    editSaved: 'edit_saved',
    printCta: {
      name: 'print_cta',
      properties: {
        print_origin: { type: 'string' },
        print_all: { type: 'boolean' },
        is_related_to_visit: { type: 'boolean' },
      },
      tools,
    },
    templateSelected: {
      name: 'template_selected',
      properties: {
        print_origin: { type: 'string' },
        print_all: { type: 'boolean' },
        is_related_to_visit: { type: 'boolean' },
        share_type: { type: 'boolean' },
      },
      tools,
    },
    printEpisode: {
      name: 'print_episode',
      properties: {
        include_files: { type: 'boolean' },
        print_origin: { type: 'string' },
        print_all: { type: 'boolean' },
        is_related_to_visit: { type: 'boolean' },
      },
      tools,
    },
    sendCta: {
      name: 'send_cta',
      properties: {
        send_origin: { type: 'string' },
        is_related_to_visit: { type: 'boolean' },
        episodeId: { type: 'number' },
        visitId: { type: 'number' },
        variant: { type: 'string' },
        doctorOrClinicId: { type: 'string' },
      },
      tools,
    },
    sendEpisode: {
      name: 'send_episode',
      properties: {
        send_origin: { type: 'string' },
        send_all: { type: 'boolean' },
        patientId: { type: 'number' },
        episodeId: { type: 'number' },
        include_files: { type: 'boolean' },
        is_related_to_visit: { type: 'boolean' },
        visitId: { type: 'number' },
      },
      tools,
    },
    viewLog: {
      name: 'view_log',
      properties: {
        patientId: { type: 'number' },
        episodeId: { type: 'number' },
        visitId: { type: 'number' },
      },
      tools,
    },
    clickTimeline: {
      name: 'click_timeline',
      properties: {
        patientId: { type: 'number' },
        episodeId: { type: 'number' },
        visitId: { type: 'number' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
