/*
 * Declares the general events of the patient's medical record, such as messaging, appointments,
 * episodes and log filters. Only one action has a property, the id of the chosen template.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Applies to the object entries only; the plain-string actions state no tools.
 */
const tools = { mp: true };

/**
 * Event names here mix underscores, hyphens and an EHR_ prefix, so they cannot be derived from the
 * keys.
 */
export default {
  name: 'EHR',
  actions: {
    chatWithPatientCtaDropdown: 'EHR_chat_with_patient_cta_drop_down',
    chatWithPatientCtaSelection: 'EHR_chat_with_patient_cta_selection',
    ehrChatWithPatientCTA2Selection: {
      name: 'EHR_chat_with_patient_cta_2_selection',
      properties: {
        template: { type: 'number', description: 'template id' },
      },
      tools,
    },
    sendOpinionRequest: 'sent_opinion_request',
    clickNewMessageButton: 'click_new_message_button',
    openNewAppointmentModal: 'open_new_appointment_modal',
    clickSendToPrintButton: 'click_send_to_print_button',
    clickMoreActionsDropdown: 'click_more_actions_dropdown',
    headerNavigation: 'header_navigation',
    startEpisode: 'start_episode',
    openEpisode: 'open_episode',
    logFilterEvent: 'logs-filter-event',
    logFilterDate: 'logs-filter-date',
    clickEditEpisodeFields: 'click-edit-episode-fields',
    editNextAppointment: { name: 'edit_next_appointment', tools },
    openNewAppointmentModalFromPatientsList: {
      name: 'open_new_appointment_modal_from_patients_list',
      tools,
    },
    EHRPatientBookingSummaryShow: { name: 'EHR_patient_booking_summary_show', tools },
    openAgendaFreeSlots: { name: 'open_agenda_free_slots', tools },
  },
} satisfies TrackingCategoryDefinition;
