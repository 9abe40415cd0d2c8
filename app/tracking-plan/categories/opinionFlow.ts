/*
 * Declares three events for the flow: entering a step, looking at extra content, and picking an
 * option in the rebooking banner. Properties split each event into finer cases, so one name covers
 * several interactions: sub_action says what was done, object_type on which element, and
 * object_sub_type with which control.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by the three actions; mp and hs are set to false explicitly rather than left out.
 */
const tools = { mp: false, ga: true, hs: false };

/**
 * object_value is a string, so the numbers '1' to '12' are listed as text beside the units. A pick
 * of 3 fits object_sub_type 'schedule_frequency' with object_value '3', and a pick of months fits
 * 'schedule_unit' with 'months'.
 */
export default {
  name: 'OPINION_FLOW',
  description:
    'The marketplace flow in which a patient leaves an opinion about a doctor or a facility.',
  actions: {
    enterStep: {
      name: 'enter_step',
      properties: {
        sub_action: { type: 'string', values: ['view_instructions'] },
        object_type: {
          type: 'string',
          values: ['rating_step', 'tags_step', 'text_step', 'success_step'],
          description: 'the step loaded',
        },
        entity_type: { type: 'string', values: ['doctor', 'facility'] },
        entity_id: { type: 'number', description: 'the id of the doctor or facility' },
        origin: { type: 'string', values: ['doctor profile', 'clinic profile', 'email', 'sms'] },
      },
      tools,
    },
    exploreContent: {
      name: 'explore_content',
      properties: {
        sub_action: { type: 'string', values: ['view', 'open_external_resource'] },
        object_type: {
          type: 'string',
          values: ['automatic_rebooking_banner', 'instagram_widget', 'instagram'],
          description: 'the element viewed',
        },
        interface_element: { type: 'string', values: ['instagram_widget'] },
      },
      tools,
    },
    selectOption: {
      name: 'select_option',
      properties: {
        sub_action: { type: 'string', values: ['pick', 'click'] },
        object_type: { type: 'string', values: ['automatic_rebooking_banner'] },
        object_sub_type: {
          type: 'string',
          values: ['schedule_frequency', 'schedule_unit', 'schedule', 'not_now', 'notify_me'],
          description: 'the control used',
        },
        object_value: {
          type: 'string',
          values: [
            '1',
            '2',
            '3',
            '4',
            '5',
            '6',
            '7',
            '8',
            '9',
            '10',
            '11',
            '12',
            'weeks',
            'months',
            'years',
          ],
          description: 'the frequency picked',
        },
        specialization: { type: 'string', values: ['psychologist', 'dentist', 'dermatologist'] },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
