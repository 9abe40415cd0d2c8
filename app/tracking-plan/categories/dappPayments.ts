/*
 * Declares the events of payment setup in the doctors' app: opening the screens, switching payment
 * per schedule, and starting and leaving the onboarding. Only the last two carry properties, the
 * starting doctor's id and the last address shown.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

/**
 * Several event names are shorter than their keys, as with pressOnNonAvailableSchedule and
 * press_unavail_schedule, so a name cannot be worked out from its key.
 */
export default {
  name: 'DAPP_PAYMENTS',
  description: "The payments onboarding and configuration flows of the doctors' app.",
  actions: {
    openPaymentsConfigurationScreen: { name: 'open_config_screen', tools },
    activatePaymentForSchedule: { name: 'activate_schedule', tools },
    deactivatePaymentForSchedule: { name: 'deactivate_schedule', tools },
    pressOnNonAvailableSchedule: { name: 'press_unavail_schedule', tools },
    pressOnAnActiveByDefaultSchedule: { name: 'press_default_schedule', tools },
    openPaymentsEntryScreen: { name: 'open_onboarding_entry', tools },
    pressOnActivatePaymensButton: {
      name: 'press_activate_payments',
      properties: {
        mkpl_doctor_id: {
          type: 'string',
          description: 'the marketplace user id of the doctor who starts the onboarding',
        },
      },
      tools,
    },
    paymentsOnboardingWebviewClosed: {
      name: 'onboarding_closed',
      properties: {
        page_location: {
          type: 'string',
          description: 'the last address shown before the onboarding closed',
        },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
