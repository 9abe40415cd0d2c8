/*
 * Declares the events of moving through the payments area: access events for its pages, go_to
 * events for links, a payment request, and switching payments on or off per schedule. Only the two
 * schedule events have properties, both with the schedule's id in object_id.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { ga: true };

/**
 * In disable_payment_schedule, object_sub_type is the preset reason and object_type the chosen
 * one. A user who changes 'dont_like' to 'other' and types a text gives object_sub_type
 * 'dont_like', object_type 'other' and the text in object_value; filling the two the other way
 * round would reverse the meaning.
 */
export default {
  name: 'Payments Area',
  description: 'The payments area.',
  actions: {
    accessOverview: { name: 'access_overview', tools },
    accessSettings: { name: 'access_settings', tools },
    accessActivationLanding: { name: 'access_activation_landing', tools },
    accessActionRequiredLanding: { name: 'access_action_required_landing', tools },
    goToAgendaSettings: { name: 'go_to_agenda_settings', tools },
    goToPaymentsOnboardingForm: { name: 'go_to_payments_onboarding_form', tools },
    goToKnowMoreAboutPayments: { name: 'go_to_know_more_about_payments', tools },
    goToServicesSettings: { name: 'go_to_services_settings', tools },
    goToPaymentsMkplPanel: { name: 'go_to_payments_mkpl_panel', tools },
    requestPayment: { name: 'request_payment', tools },
    enablePaymentSchedule: {
      name: 'enable_payment_schedule',
      properties: {
        object_id: { type: 'string', description: "the schedule's id" },
      },
      tools,
    },
    disablePaymentSchedule: {
      name: 'disable_payment_schedule',
      properties: {
        object_id: { type: 'string', description: "the schedule's id" },
        object_value: { type: 'string', description: 'the reason typed in by the user' },
        object_sub_type: {
          type: 'string',
          values: ['dont_like', 'not_work', 'dont_need', 'other'],
          description: 'the reason preset in the modal',
        },
        object_type: {
          type: 'string',
          values: ['dont_like', 'not_work', 'dont_need', 'other'],
          description: 'the reason finally chosen',
        },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
