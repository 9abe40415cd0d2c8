/*
 * Declares the events for creating and cancelling blocks and for creating, editing and cancelling
 * appointments. No properties are declared, so none of them identifies the item concerned.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'DAPP_EVENTS',
  description: "Calendar events of the doctors' app (appointments, blocks).",
  actions: {
    blockCancel: { name: 'block_cancel', tools },
    blockCreate: { name: 'block_create', tools },
    appointmentCancel: { name: 'appointment_cancel', tools },
    appointmentEdit: { name: 'appointment_edit', tools },
    appointmentCreate: { name: 'appointment_create', tools },
  },
} satisfies TrackingCategoryDefinition;
