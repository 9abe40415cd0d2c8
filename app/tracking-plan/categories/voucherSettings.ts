/*
 * Declares the events for setting up voucher types and sharing vouchers. Creating and sharing each
 * have a start and a confirm event, so abandoned attempts show as starts with no confirm; the
 * number of users is recorded at the confirm.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: true };

/**
 * change_payment_status has the same name and properties in VOUCHER_MANAGEMENT, so keep the two
 * definitions in step and tell them apart by category.
 */
export default {
  name: 'VOUCHER_SETTINGS',
  description: 'The settings of vouchers.',
  actions: {
    createType: 'create_type',
    createTypeConfirm: 'create_type_confirm',
    activate: 'activate',
    deactivate: 'deactivate',
    editVoucher: 'edit_voucher',
    deleteVoucher: 'delete_voucher',
    shareVoucherStart: { name: 'share_voucher_start', tools },
    shareVoucherConfirm: {
      name: 'share_voucher_confirm',
      properties: {
        number_of_users: {
          type: 'number',
          description: 'how many users received rights over the voucher',
        },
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
