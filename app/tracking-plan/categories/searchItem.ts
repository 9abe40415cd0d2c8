/*
 * Describes the events tracked on one result of the search listing: exploring its content, opening
 * a profile, moving through the calendar and picking a slot. It is plain data, and nothing here
 * sends an event. Each action pairs the event name with the properties it may carry and the tools
 * it is meant for. All four identify the result by entity_type, entity_id, address_id and
 * search_item_type, so their events can be compared with one another.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * One object shared by all four actions below, so changing a flag here changes the routing of each
 * of them. An action that needs other tools must get an object of its own.
 */
const tools = { mp: false, ga: true, hs: false };

/**
 * The value lists narrow each shared property to what fits the action: picking a slot is
 * start_booking with pick_slot, slots, calendar_component and slot, each the sole value allowed.
 * Bracketed entries such as '[picked address id]' describe the value to send and are not literals,
 * which is why one can stand beside type 'number'. openProfile has no sub_action; it uses
 * object_sub_type and object_id to say which doctor was opened.
 */
export default {
  name: 'SEARCH_ITEM',
  description: 'What a patient does with one result of the search listing.',
  actions: {
    exploreContent: {
      name: 'explore_content',
      properties: {
        sub_action: { type: 'string', values: ['switch', 'view', 'view_all'] },
        object_type: { type: 'string', values: ['address', 'map', 'specializations'] },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        address_id: { type: 'number', values: ['[picked address id]'] },
        interface_section: { type: 'string', values: ['addresses_list', 'address', 'header'] },
        interface_element: {
          type: 'string',
          values: ['address_name', 'map_button', 'view_all_button'],
        },
        search_item_type: {
          type: 'string',
          values: ['[organic/first class/fixed placement/new doctor]'],
          description: 'one placeholder value that lists the kinds of result',
        },
      },
      tools,
    },
    openProfile: {
      name: 'open_profile',
      properties: {
        object_type: { type: 'string', values: ['name', 'photo', 'reviews', 'doctor'] },
        object_sub_type: { type: 'string', values: ['any_doctor', 'specific_doctor'] },
        object_id: { type: 'number', values: ['[doctor_id]'] },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        address_id: { type: 'number', values: ['[picked address id]'] },
        interface_section: { type: 'string', values: ['header', 'doctors'] },
        interface_element: {
          type: 'string',
          values: ['name', 'profile_photo', 'reviews_counter', 'show_all_button', 'doctor_tile'],
        },
        search_item_type: {
          type: 'string',
          values: ['[organic/first class/fixed placement/new doctor]'],
        },
      },
      tools,
    },
    setupBooking: {
      name: 'setup_booking',
      properties: {
        sub_action: {
          type: 'string',
          values: ['navigate_automatically', 'navigate_backward', 'navigate_forward', 'show_more'],
        },
        object_type: { type: 'string', values: ['slots'] },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        address_id: { type: 'number', values: ['[picked address id]'] },
        interface_section: { type: 'string', values: ['calendar_component'] },
        interface_element: {
          type: 'string',
          values: [
            'jump_to_slots_button',
            'show_prev_button',
            'show_next_button',
            'show_more_button',
          ],
        },
        search_item_type: {
          type: 'string',
          values: ['[organic/first class/fixed placement/new doctor]'],
        },
      },
      tools,
    },
    startBooking: {
      name: 'start_booking',
      properties: {
        sub_action: { type: 'string', values: ['pick_slot'] },
        object_type: { type: 'string', values: ['slots'] },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        address_id: { type: 'number', values: ['[picked address id]'] },
        interface_section: { type: 'string', values: ['calendar_component'] },
        interface_element: { type: 'string', values: ['slot'] },
        search_item_type: {
          type: 'string',
          values: ['[organic/first class/fixed placement/new doctor]'],
        },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
