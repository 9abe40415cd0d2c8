/*
 * Declares, as plain data, the events around a doctor's set-up of payments for an online address,
 * from configuration through the marketplace form to the end of activation. Each event carries a
 * numeric doctor_id, and the first also an origin.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * One object shared by all five actions, so changing a flag here changes it for each of them.
 */
const tools = { ga: true };

/**
 * The satisfies check compares the object with the type but keeps its own action keys in the
 * inferred type, so a misspelt key fails to compile where an action is looked up.
 */
export default {
  name: 'ONLINE_ADDRESS_ACTIVATION',
  description: "A doctor's creation of an online address and its payment configuration.",
  actions: {
    startPaymentsConfiguration: {
      name: 'start_payments_configuration',
      properties: {
        origin: {
          type: 'string',
          description: 'whether the doctor came on their own or through the set-up wizard',
        },
        doctor_id: { type: 'number' },
      },
      tools,
    },
    endPaymentsConfiguration: {
      name: 'end_payments_configuration',
      properties: {
        doctor_id: { type: 'number' },
      },
      tools,
    },
    activatePaymentStart: {
      name: 'activate_payment_start',
      properties: {
        doctor_id: { type: 'number' },
      },
      tools,
    },
    paymentFormMarketplace: {
      name: 'payment_form_marketplace',
      properties: {
        doctor_id: { type: 'number' },
      },
      tools,
    },
    activatePaymentEnd: {
      name: 'activate_payment_end',
      properties: {
        doctor_id: { type: 'number' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
