/*
 * Declares the events for selling, finding and passing on vouchers. The simple clicks are bare
 * names, while downloading, sending and changing the payment status carry an origin, so the same
 * action can be split between the list and the details view.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Applies only to the three actions written as objects; the bare names list no tools.
 */
const tools = { mp: true };

/**
 * A payment change records the new status twice, as id and as text, so both must describe the same
 * status. The old status is not among its properties.
 */
export default {
  name: 'VOUCHER_MANAGEMENT',
  description: 'The day-to-day handling of vouchers.',
  actions: {
    markAsPaid: 'mark_as_paid',
    sell: 'sell',
    sellConfirm: 'sell_confirm',
    clickFilter: 'click_filter',
    searchBox: 'search_box',
    linkToPatient: 'link_to_patient',
    downloadPdf: {
      name: 'download_pdf',
      properties: {
        origin: {
          type: 'string',
          description: 'the view it was downloaded from, the voucher list or the voucher details',
        },
        voucher_id: { type: 'number' },
      },
      tools,
    },
    sendVoucher: {
      name: 'send_voucher',
      properties: {
        origin: {
          type: 'string',
          description: 'the view it was sent from, the voucher list or the voucher details',
        },
        channel: { type: 'string', description: 'e-mail or another channel' },
        voucher_id: { type: 'number' },
      },
      tools,
    },
    changePaymentStatus: {
      name: 'change_payment_status',
      properties: {
        origin: {
          type: 'string',
          description: 'the view it was changed from, the voucher list or the voucher detail',
        },
        new_payment_status: { type: 'number', description: 'the id of the new payment status' },
        new_payment_status_text: { type: 'string', description: 'its name' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
