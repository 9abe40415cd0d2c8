/*
 * Declares, as plain data, the events that describe a patient's visit request: entering the flow,
 * entering and completing a step, and choosing details or a slot. Nothing runs here beyond
 * building one object. Each action pairs a key used in code with an event name and the properties
 * that go with it, with a list of values where the choices are fixed. All four actions describe
 * the doctor or clinic and its address by the same three properties, so the events of one request
 * can be lined up.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * A single object is shared by reference between the four actions, so changing a flag here changes
 * it for the whole category. An action that needs other flags must get its own literal.
 */
const tools = { mp: false, ga: true, hs: false };

/**
 * Moving from configuration to personal data is complete_step with object_type
 * 'booking_config_step', then enter_step with object_type 'personal_data_step' and origin
 * 'booking_config_step'. The confirmation step can be entered but is neither completed nor an
 * origin, so the flow ends there. The profile is 'doctor_profile_page' in enter_flow and
 * setup_booking but 'doctor_profile' as a step's origin; the two are not interchangeable.
 */
export default {
  name: 'BOOKING_REQUEST',
  description:
    "The marketplace's visit-request flow, from the request button on a search listing or a doctor's profile through the steps of the request.",
  actions: {
    enterFlow: {
      name: 'enter_flow',
      properties: {
        origin: {
          type: 'string',
          values: ['listing', 'doctor_profile_page'],
          description: 'where the request button was pressed',
        },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        address_id: { type: 'number' },
      },
      tools,
    },
    enterStep: {
      name: 'enter_step',
      properties: {
        object_type: {
          type: 'string',
          values: [
            'booking_config_step',
            'personal_data_step',
            'user_verification_step',
            'booking_confirmation_step',
          ],
          description: 'the step entered',
        },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        address_id: { type: 'number' },
        origin: {
          type: 'string',
          values: [
            'doctor_profile',
            'booking_config_step',
            'personal_data_step',
            'user_verification_step',
          ],
          description: 'the step before it',
        },
      },
      tools,
    },
    completeStep: {
      name: 'complete_step',
      properties: {
        object_type: {
          type: 'string',
          values: ['booking_config_step', 'personal_data_step', 'user_verification_step'],
          description: 'the step completed',
        },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        address_id: { type: 'number' },
        origin: {
          type: 'string',
          values: [
            'doctor_profile',
            'booking_config_step',
            'personal_data_step',
            'user_verification_step',
          ],
          description: 'the step before it',
        },
      },
      tools,
    },
    setupBooking: {
      name: 'setup_booking',
      properties: {
        sub_action: {
          type: 'string',
          values: ['define_details', 'forward', 'backward', 'pick_slot'],
        },
        object_type: {
          type: 'string',
          values: ['doctor_profile_page', 'booking_config_step'],
          description: 'where the setting is made',
        },
        object_sub_type: {
          type: 'string',
          values: ['insurance', 'service', 'yes_to_first_visit', 'slots_component'],
          description: 'what is being set',
        },
        object_value: { type: 'number' },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        address_id: { type: 'number' },
        interface_section: { type: 'string', values: ['calendar_component'] },
        interface_element: {
          type: 'string',
          values: [
            'service_dropdown',
            'insurance_dropdown',
            'tick_box',
            'show_next_button',
            'show_prev_button',
            'slot',
          ],
        },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
