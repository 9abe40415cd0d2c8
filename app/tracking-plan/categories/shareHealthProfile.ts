/*
 * Declares the events of a patient sharing a health profile: adding files, choosing cards for a
 * PDF, picking a sharing method, and sending to a doctor or elsewhere. A second group covers the
 * banner, the entry into the flow and the digital check-in, and ties them to a booking through
 * object_id. The two groups carry separate tool flags, so they have to be changed separately.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Used by the actions from addFileSuccess to continueWithoutFile. The last three actions spell out
 * their own flags, with mp and hs explicitly false, so an edit here does not reach them.
 */
const tools = { ga: true };

/**
 * The screen is called object_type in view_banner but origin in enter_flow and
 * share_digital_checkin, with the same four values. A banner seen on the homepage has object_type
 * 'homepage', and entering from it has origin 'homepage', so following a patient from view to
 * entry means matching those two different properties. In share_with_doctor, contains_file is the
 * text yes or no, not a boolean; passing it through a truth test would count 'no' as true.
 */
export default {
  name: 'SHARE_HEALTH_PROFILE',
  description: "A patient's sharing of their health profile.",
  actions: {
    addFileSuccess: {
      name: 'add_file_success',
      properties: {
        number_of_files: { type: 'number' },
      },
      tools,
    },
    shareProfile: { name: 'share_profile', tools },
    generatePDF: {
      name: 'generate_pdf',
      properties: {
        cards_selected: { type: 'array', description: 'the profile cards chosen' },
      },
      tools,
    },
    chooseSharingMethod: {
      name: 'choose_sharing_method',
      properties: {
        sharing_method: { type: 'string' },
      },
      tools,
    },
    selectDoctor: { name: 'select_doctor', tools },
    shareWithDoctor: {
      name: 'share_with_doctor',
      properties: {
        doctor_id: { type: 'number' },
        contains_file: { type: 'string', description: 'yes or no' },
        number_of_files: { type: 'number' },
      },
      tools,
    },
    findDoctor: { name: 'find_doctor', tools },
    shareOutsideQV: { name: 'share_outside_QV', tools },
    addFile: { name: 'add_file', tools },
    continueWithoutFile: { name: 'continue_without_file', tools },
    viewBanner: {
      name: 'view_banner',
      properties: {
        object_type: {
          type: 'string',
          values: ['booking_confirmation', 'visit_details', 'homepage', 'visits_tab'],
          description: 'the screen showing the button',
        },
        object_id: { type: 'number', description: 'the booking id' },
      },
      tools: { mp: false, ga: true, hs: false },
    },
    enterFlow: {
      name: 'enter_flow',
      properties: {
        origin: {
          type: 'string',
          values: ['booking_confirmation', 'visit_details', 'homepage', 'visits_tab'],
        },
        object_id: { type: 'number', description: 'the booking id' },
      },
      tools: { mp: false, ga: true, hs: false },
    },
    shareDigitalCheckin: {
      name: 'share_digital_checkin',
      properties: {
        origin: {
          type: 'string',
          values: ['booking_confirmation', 'visit_details', 'homepage', 'visits_tab'],
        },
        object_id: { type: 'number', description: 'the booking id' },
      },
      tools: { mp: false, ga: true, hs: false },
    },
  },
} satisfies TrackingCategoryDefinition;
