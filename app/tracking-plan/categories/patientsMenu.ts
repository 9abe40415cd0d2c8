/*
 * Declares the events of the patients list, from suggestions and import to the notification
 * prompt. Nine are bare strings; filter_ssn and the two import starts are objects.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Covers only the two import events. filter_ssn sets the opposite values inline, ga false and mp
 * true, so it can't share this object.
 */
const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'PATIENTS_MENU',
  description: 'The patients list of the practice-management application.',
  actions: {
    showPatientsSuggestionList: 'show_patients_suggestion_list',
    selectPatientFromSuggestion: 'select_patient_from_suggestion',
    clickImportPatientsButton: 'click_import_patients_button',
    openNewAppointmentModalFromPatientsList: 'open_new_appointment_modal_from_patients_list',
    selectPatientFromList: 'select_patient_from_list',
    closeClick: 'close_click',
    dontShowItAgainClick: 'dont_show_it_again_click',
    sendNotificationClick: 'send_notification_click',
    skipNotificationClick: 'skip_notification_click',
    filterSsn: {
      name: 'filter_ssn',
      properties: {
        ssn_option: { type: 'string', description: 'which way the SSN filter was set' },
      },
      tools: { ga: false, mp: true },
    },
    importWebStart: { name: 'import_web_start', tools },
    importMobileStart: { name: 'import_mobile_start', tools },
  },
} satisfies TrackingCategoryDefinition;
