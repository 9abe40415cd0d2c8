/** Of the form's values: the visit isn't paid with a voucher. */
export const noVoucher = { voucher: null, voucherId: null, voucherTypeId: null };
