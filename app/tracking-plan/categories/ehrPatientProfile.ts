/*
 * Names the tracked actions of the patient profile; most tab strings end in '_tab', but
 * patientDataTab maps to 'patient_data'.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'EHR_PATIENT_PROFILE',
  actions: {
    overviewTab: 'overview_tab',
    episodesTab: 'episodes_tab',
    visitHistoryTab: 'visit_history_tab',
    filesTab: 'files_tab',
    patientDataTab: 'patient_data',
    chat: 'chat',
    appointment: 'appointment',
    phonecall: 'phonecall',
    moreOptions: 'more_options',
  },
} satisfies TrackingCategoryDefinition;
