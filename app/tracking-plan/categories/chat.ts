/*
 * Declares the doctor's chat events; most are bare names for opening or resizing parts of the
 * window, while sending a message and blocking a patient carry properties and their own tool
 * flags.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * There is no shared tools object, as the two flag sets differ. patient_id is a string here,
 * unlike the numeric ids elsewhere.
 */
export default {
  name: 'CHAT',
  description: "The doctor's chat window.",
  actions: {
    messageSentPatient: 'message_sent_patient',
    conversationOpened: 'conversation_opened',
    bookVisit: 'book_visit',
    chatSettingsOpen: 'chat_settings_open',
    expandWindow: 'expand_window',
    collapseWindow: 'collapse_window',
    openChat: 'open_chat',
    explorePatientFile: 'explore_patient_file',
    configurePatientSettings: 'configure_patient_settings',
    messageSent: {
      name: 'message_sent',
      properties: {
        patient_id: { type: 'string' },
        hs_suffix: { type: 'string', description: 'a relative word for the day of sending' },
      },
      tools: { mp: true, ga: true, hs: true },
    },
    blockPatient: {
      name: 'block_patient',
      properties: {
        object_value: { type: 'boolean', description: 'the new state of the setting' },
      },
      tools: { mp: false, ga: true, hs: false },
    },
  },
} satisfies TrackingCategoryDefinition;
