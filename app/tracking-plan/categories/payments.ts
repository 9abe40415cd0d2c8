/*
 * Declares the events of setting up online payments: configuring a payment method, enabling or
 * disabling payments for an address, giving a reason for disabling, and reacting to banners. The
 * first seven actions are bare strings, some with names as general as 'save' and 'cancel', which
 * only make sense together with the category name.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Serves the set-up and address events; the banner and plugin migration events use their own
 * inline flags instead.
 */
const tools = { mp: true };

/**
 * disable_payment_provide_reason keeps the preset and the final choice apart: a pop-up opened on
 * 'other' and submitted with 'not_work' gives initially_selected 'other' and reason_selected
 * 'not_work'. Comparing the two shows whether the preset was changed.
 */
export default {
  name: 'Payments',
  description: 'The set-up of online payments and the banners and plugin card that promote them.',
  actions: {
    configurePayments: 'configure',
    changePaymentMethod: 'click',
    seeInstructions: 'see_instructions_in_modal',
    connectAccount: 'connect_account',
    writeInstructions: 'write_instructions',
    save: 'save',
    cancel: 'cancel',
    zombiesCta: { name: 'zombies_Cta', tools },
    stripeStartConfiguration: { name: 'stripe_start_configuration', tools },
    editPaymentMethod: { name: 'edit_payment_method', tools },
    settingsPluginPayments: { name: 'settings_plugin_payments', tools },
    enablePaymentAddress: {
      name: 'enable_payment_address',
      properties: {
        address_id: { type: 'string' },
      },
      tools,
    },
    disablePaymentAddress: { name: 'disable_payment_address', tools },
    disablePaymentProvideReason: {
      name: 'disable_payment_provide_reason',
      properties: {
        address_id: { type: 'string' },
        written_reason: { type: 'string' },
        initially_selected: {
          type: 'string',
          values: ['dont_like', 'not_work', 'dont_need', 'other'],
          description: 'the reason preset in the pop-up',
        },
        reason_selected: {
          type: 'string',
          values: ['dont_like', 'not_work', 'dont_need', 'other'],
        },
      },
      tools,
    },
    bannerActivate: { name: 'banner_activate', tools: { ga: true } },
    bannerGetHelp: { name: 'banner_get_help', tools: { ga: true } },
    bannerUnpaidInvoicesCTA: { name: 'banner_unpaid_invoices_CTA', tools: { ga: true } },
    bannerUnpaidInvoicesDismiss: { name: 'banner_unpaid_invoices_dismiss', tools: { ga: true } },
    bannerMigrationCTA: { name: 'banner_migration_cta', tools: { ga: true } },
    pluginMigrationCTA: { name: 'plugin_migration_cta', tools: { ga: true } },
  },
} satisfies TrackingCategoryDefinition;
