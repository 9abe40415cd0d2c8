/*
 * Declares the events of the cash-register report: filtering, switching reports, arranging
 * columns, exporting, and editing a row's attendance, price, payment, services or insurance. The
 * general report actions are mostly bare strings, since they need no properties. The row actions
 * are objects that carry booking_id, so an edit can be traced to its appointment. Opening a price
 * or amount field is tracked separately from changing it, and records whether the value can be
 * edited in place.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Reaches the object entries alone. The eleven bare strings, from applyFilterBy to hideColumn,
 * have no tools of their own, so a flag changed here does not alter them.
 */
const tools = { mp: true };

/**
 * voucher_id accompanies booking_id in the changes of payment status, amount paid and payment
 * method, but not in change_price or delete_payment_method. Price and amount events hold just the
 * new value: a price going from 50 to 60 is recorded as new_price 60, and the 50 is not kept.
 * Attendance differs, with both old and new values. date_custom_range is the one object entry
 * without booking_id, as it concerns the whole report and not a row.
 */
export default {
  name: 'CASH_REGISTER_REPORT',
  description: 'The cash-register report of the practice-management application.',
  actions: {
    applyFilterBy: 'apply_filter_by',
    applyExtraFilters: 'apply_extra_filters',
    openReportOfVisits: 'open_report_of_visits',
    openDoctorComissionsReport: 'open_doctor_comissions_report',
    openExpensesReport: 'open_expenses_report',
    exportData: 'export_data',
    updateValue: 'update_value',
    moveColumnLeft: 'move_column_left',
    moveColumnRight: 'move_column_right',
    addColumn: 'add_column',
    hideColumn: 'hide_column',
    changeVisitAttendance: {
      name: 'change_visit_attendance',
      properties: {
        old_attendance: { type: 'string' },
        new_attendance: { type: 'string' },
        booking_id: { type: 'number' },
      },
      tools,
    },
    changePaymentStatus: {
      name: 'change_payment_status',
      properties: {
        new_payment_status: { type: 'string' },
        booking_id: { type: 'number' },
        voucher_id: { type: 'number' },
      },
      tools,
    },
    changePrice: {
      name: 'change_price',
      properties: {
        new_price: { type: 'number' },
        booking_id: { type: 'number' },
      },
      tools,
    },
    changeAmountPaid: {
      name: 'change_amount_paid',
      properties: {
        new_amount_paid: { type: 'number' },
        booking_id: { type: 'number' },
        voucher_id: { type: 'number' },
      },
      tools,
    },
    changePaymentMethod: {
      name: 'change_payment_method',
      properties: {
        payment_method: { type: 'number', description: "the payment method's id" },
        payment_method_text: { type: 'string', description: "the payment method's name" },
        booking_id: { type: 'number' },
        voucher_id: { type: 'number' },
      },
      tools,
    },
    changeService: {
      name: 'change_service',
      properties: {
        number_of_services: {
          type: 'number',
          description: 'the number of services on the appointment',
        },
        booking_id: { type: 'number' },
      },
      tools,
    },
    deletePaymentMethod: {
      name: 'delete_payment_method',
      properties: {
        booking_id: { type: 'number' },
      },
      tools,
    },
    dateCustomRange: { name: 'date_custom_range', tools },
    setInsuranceCarrier: {
      name: 'set_insurance_carrier',
      properties: {
        insurance_carrier: { type: 'string', description: "the carrier's name" },
        booking_id: { type: 'number' },
      },
      tools,
    },
    openPriceField: {
      name: 'open_price_field',
      properties: {
        modifiable: {
          type: 'boolean',
          description: 'whether the price can be edited in the table itself',
        },
        booking_id: { type: 'number' },
      },
      tools,
    },
    openAmountPaidField: {
      name: 'open_amount_paid_field',
      properties: {
        modifiable: {
          type: 'boolean',
          description: 'whether the amount paid can be edited in the table itself',
        },
        booking_id: { type: 'number' },
      },
      tools,
    },
    openServiceList: {
      name: 'open_service_list',
      properties: {
        booking_id: { type: 'number' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
