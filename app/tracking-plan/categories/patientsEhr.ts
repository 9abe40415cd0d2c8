/*
 * Declares the events of the health record: opening it, viewing its sections, then viewing,
 * creating, editing, removing and sharing content, plus printing, AI notes and the start of an
 * upgrade. One event covers several kinds of content, with content_type naming the kind and origin
 * the place the action was done from. The lists differ from event to event: an invoice is among
 * the values for viewing, creating and editing, but not for content_removed.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Several actions below write their flags inline instead, so an edit here leaves
 * information_shared, start_selfupgrade and the ai_notes events unchanged.
 */
const tools = { ga: true };

/**
 * The category name contains a space, 'PATIENTS EHR', and has to be matched exactly. The generic
 * ids change meaning between events: object_id is a visit id in information_shared but an episode
 * id in the ai_notes events, so a query over both has to read it per event name. Origins are per
 * event too: a record opened from the secretary's calendar view gives opened with
 * 'agenda_secretary_view', whereas section_viewed lists only 'ehr', 'patient_list' and 'agenda'. A
 * new entry point therefore needs adding to each event it can lead to.
 */
export default {
  name: 'PATIENTS EHR',
  description:
    "The use of a patient's electronic health record in the practice-management web application.",
  actions: {
    opened: {
      name: 'opened',
      properties: {
        patientId: { type: 'number' },
        origin: {
          type: 'string',
          values: ['chat', 'patient_list', 'agenda', 'agenda_secretary_view'],
        },
      },
      tools,
    },
    sectionViewed: {
      name: 'section_viewed',
      properties: {
        section_type: {
          type: 'string',
          values: ['episodes', 'visits', 'files', 'patient_data', 'payments'],
        },
        origin: { type: 'string', values: ['ehr', 'patient_list', 'agenda'] },
      },
      tools,
    },
    contentViewed: {
      name: 'content_viewed',
      properties: {
        content_type: { type: 'string', values: ['episode', 'file', 'invoice', 'episode history'] },
        origin: {
          type: 'string',
          values: [
            'ehr_episode_pg',
            'ehr_visits_pg',
            'ehr_files_pg',
            'ehr_more_options',
            'ehr_payments_pg',
          ],
        },
      },
      tools,
    },
    contentCreated: {
      name: 'content_created',
      properties: {
        content_type: { type: 'string', values: ['episode', 'file', 'invoice'] },
        origin: {
          type: 'string',
          values: [
            'ehr_episode_pg',
            'ehr_visits_pg',
            'ehr_files_pg',
            'ehr_episode',
            'agenda',
            'agenda_secretary_view',
          ],
        },
      },
      tools,
    },
    contentEdited: {
      name: 'content_edited',
      properties: {
        content_type: { type: 'string', values: ['episode', 'file', 'invoice', 'patient_data'] },
        content_type_detailed: { type: 'string', values: ['', '', '', ''] },
        origin: {
          type: 'string',
          values: [
            'ehr_episode_pg',
            'ehr_visits_pg',
            'ehr_files_pg',
            'ehr_payments_pg',
            'ehr_patient_data_pg',
          ],
        },
        contentId: { type: 'number' },
      },
      tools,
    },
    contentRemoved: {
      name: 'content_removed',
      properties: {
        content_type: { type: 'string', values: ['episode', 'file'] },
        origin: {
          type: 'string',
          values: ['ehr_episode_pg', 'ehr_files_pg', 'ehr_episode', 'agenda', 'ehr_inside_file'],
        },
      },
      tools,
    },
    informationShared: {
      name: 'information_shared',
      properties: {
        origin: { type: 'string', values: ['ehr_episode_pg', 'ehr_episode', 'ehr_more_options'] },
        interface_section: { type: 'string', values: ['episode'] },
        object_type: { type: 'string', values: ['print', 'sms/email', 'chat', 'chat_only'] },
        object_id: { type: 'number', description: 'the visit id' },
        entity_id: { type: 'string', description: "the recipient's patient id" },
        doctorOrClinicId: { type: 'string' },
      },
      tools: { mp: false, ga: true, hs: false },
    },
    patientAppointmentsPrintHistory: { name: 'patient_appointments_print_history', tools },
    startSelfupgrade: { name: 'start_selfupgrade', tools: { mp: true, ga: true } },
    copilotActivate: { name: 'copilot_activate', tools: { mp: false, ga: true, hs: false } },
    aiNotesStart: {
      name: 'ai_notes_start',
      properties: {
        entity_id: { type: 'number', description: 'the patient id' },
        object_id: { type: 'number', description: 'the episode id' },
      },
      tools: { mp: false, ga: true, hs: false },
    },
    aiNotesBrowser: {
      name: 'ai_notes_browser',
      properties: {
        entity_id: { type: 'number', description: 'the patient id' },
        object_id: { type: 'number', description: 'the episode id' },
      },
      tools: { mp: false, ga: true, hs: false },
    },
  },
} satisfies TrackingCategoryDefinition;
