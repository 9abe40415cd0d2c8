/*
 * Declares the events of one booking's section, all without properties, so every distinction sits
 * in the event name. Reminders have a start and a confirm event for each of WhatsApp, e-mail and
 * SMS, six names in all, and comparing channels means comparing names. Sharing an invoice follows
 * the same start and confirm pattern.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { ga: true };

/**
 * Cloning a date has a start event only, so its completion cannot be read from this category.
 */
export default {
  name: 'ZX_BOOKING_DETAIL',
  description: 'The booking-detail section of Pallinor.',
  actions: {
    newSaleStart: { name: 'new_sale_start', tools },
    optionsViewInvoice: { name: 'options_view_invoice', tools },
    shareInvoiceStartOptions: { name: 'share_invoice_start_options', tools },
    shareInvoiceConfirmOptions: { name: 'share_invoice_confirm_options', tools },
    optionsViewNote: { name: 'options_view_note', tools },
    optionsViewRreminder: { name: 'options_view_reminder', tools },
    cloneDateStartOptions: { name: 'clone_date_start_options', tools },
    whatsappStartOptionsReminder: { name: 'whatsapp_start_options_reminder', tools },
    whatsappConfirmOptionsReminder: { name: 'whatsapp_confirm_options_reminder', tools },
    emailStartOptionsReminder: { name: 'email_start_options_reminder', tools },
    emailConfirmOptionsReminder: { name: 'email_confirm_options_reminder', tools },
    smsStartOptionsReminder: { name: 'sms_start_options_reminder', tools },
    smsConfirmOptionsReminder: { name: 'sms_confirm_options_reminder', tools },
    openContactEhr: { name: 'open_contact_ehr', tools },
    createBooking: { name: 'create_booking', tools },
    cancelBooking: { name: 'cancel_booking', tools },
  },
} satisfies TrackingCategoryDefinition;
