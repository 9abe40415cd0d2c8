/*
 * Names the tracked actions of the side panel, which range from editing a patient's data to
 * blocking the patient or sending a reminder.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Strings can't be derived from keys: deletePatient gives 'patient_deleted' and patientBloqued
 * gives 'patient_blocked'. Only openAgendaFreeSlots sets its own tools.
 */
export default {
  name: 'EHR_sidebar',
  description: "The side panel of the patient's medical record.",
  actions: {
    addPicture: 'add_picture',
    chat: 'chat',
    appointment: 'appointment',
    dropdown: 'dropdown',
    editPatientData: 'edit_patient_data',
    editMedicalHistory: 'edit_medical_history',
    deletePatient: 'patient_deleted',
    requestOpinion: 'request_opinion',
    logs: 'logs',
    sendReminderToBookNextVisit: 'send_reminder_to_book_next_visit',
    patientBloqued: 'patient_blocked',
    patientUnblocked: 'patient_unblocked',
    patientBlockedToSendMessages: 'patient_blocked_to_send_messages',
    patientUnblockedToSendMessages: 'patient_unblocked_to_send_messages',
    copyPatientData: 'copy_patient_data',
    openAgendaFreeSlots: { name: 'open_agenda_free_slots', tools: { mp: true } },
  },
} satisfies TrackingCategoryDefinition;
