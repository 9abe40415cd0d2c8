/*
 * Declares two events about patients leaving a booking: a banner being shown, and the option
 * chosen in the modal. Both record the same situation, entity and step of origin, so a choice can
 * be compared with what was shown. The second adds sub_action, which tells returning, leaving and
 * just closing apart.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Both actions share this object, which keeps their flags equal.
 */
const tools = { mp: false, ga: true, hs: false };

/**
 * object_type and object_sub_type are independent lists, so the caller has to pair them sensibly,
 * for example 'in_flow' with 'prevent_flow_abandonment'. origin includes 'payment_step', which the
 * booking-request category does not list among its steps.
 */
export default {
  name: 'CART_ABANDONMENT',
  description:
    "The marketplace's modals that keep a patient from leaving the booking flow or bring them back to it.",
  actions: {
    viewBanner: {
      name: 'view_banner',
      properties: {
        object_type: { type: 'string', values: ['in_flow', 'outside_flow'] },
        object_sub_type: {
          type: 'string',
          values: ['prevent_flow_abandonment', 'bring_back_to_flow'],
        },
        interface_section: { type: 'string', values: ['floating_footer', 'header'] },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        origin: {
          type: 'string',
          values: [
            'booking_config_step',
            'personal_data_step',
            'user_verification_step',
            'booking_confirmation_step',
            'payment_step',
          ],
        },
        address_id: { type: 'number' },
      },
      tools,
    },
    selectOption: {
      name: 'select_option',
      properties: {
        sub_action: { type: 'string', values: ['return_to_flow', 'exit_flow', 'close_modal'] },
        object_type: { type: 'string', values: ['in_flow', 'outside_flow'] },
        object_sub_type: {
          type: 'string',
          values: ['prevent_flow_abandonment', 'bring_back_to_flow'],
        },
        interface_section: { type: 'string', values: ['abandonment_modal'] },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        origin: {
          type: 'string',
          values: [
            'booking_config_step',
            'personal_data_step',
            'user_verification_step',
            'booking_confirmation_step',
            'payment_step',
          ],
        },
        address_id: { type: 'number' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
