/*
 * Declares the events of the bar that opens for a booking, grouped by the panels a user goes
 * through: visit, patient, payment and invoices. Opening or closing a panel is recorded by name
 * alone, while changes to attendance, comment, payment or services also carry booking_id to tie
 * the event to its appointment. Several event names, such as change_visit_attendance and
 * change_payment_status, occur in the cash-register category too, so an event is identified by
 * category and action together, not by action alone.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Unlike the calendar category, every action here refers to this one object; there are no bare
 * strings or local overrides, so a flag changed here applies to the entire action bar.
 */
const tools = { mp: true };

/**
 * The 40-character limit on comment_text is a rule for the caller, because nothing in this object
 * shortens text: a 55-character comment has to arrive as its first 40 characters.
 * change_payment_method takes both a numeric id and a readable name, which must describe the same
 * method. number_of_services goes with opening the service editor and with applying the change,
 * but not with click_add_services. set_insurance_carrier has no booking_id here, though the
 * cash-register action of that name does.
 */
export default {
  name: 'CALENDAR_ACTIONBAR',
  description: "The calendar's action bar for one booking.",
  actions: {
    closeCalendarActionbar: { name: 'close_calendar_actionbar', tools },
    openEhr: { name: 'open_ehr', tools },
    openVisitDetails: { name: 'open_visit_details', tools },
    openLastNextAppointmentDetails: { name: 'open_last_next_appointment_details', tools },
    openLastAppointmentDetails: { name: 'open_last_appointment_details', tools },
    openNextAppointmentDetails: { name: 'open_next_appointment_details', tools },
    changeVisitAttendance: {
      name: 'change_visit_attendance',
      properties: {
        old_attendance: { type: 'string' },
        new_attendance: { type: 'string' },
        booking_id: { type: 'number' },
      },
      tools,
    },
    changeComment: {
      name: 'change_comment',
      properties: {
        comment_text: {
          type: 'string',
          description: 'the comment, cut to its first 40 characters',
        },
        comment_origin: {
          type: 'string',
          values: ['table', 'calendar_actionbar'],
          description: 'where the comment was written',
        },
        booking_id: { type: 'number' },
      },
      tools,
    },
    openPatientDetail: { name: 'open_patient_detail', tools },
    grpdCheck: { name: 'grpd_check', tools },
    grpdUncheck: { name: 'grpd_uncheck', tools },
    mktCommsCheck: { name: 'mkt_comms_check', tools },
    mktCommsUncheck: { name: 'mkt_comms_uncheck', tools },
    savePatientDetail: { name: 'save_patient_detail', tools },
    patientDetailDone: { name: 'patient_detail_done', tools },
    openEhrPatientDetail: { name: 'open_ehr_patient_detail', tools },
    patientTypePrivate: { name: 'patient_type_private', tools },
    patientTypeInsurance: { name: 'patient_type_insurance', tools },
    patientTypeSsn: { name: 'patient_type_ssn', tools },
    setInsuranceCarrier: {
      name: 'set_insurance_carrier',
      properties: {
        insurance_carrier: { type: 'string', description: "the carrier's name" },
      },
      tools,
    },
    openPaymentDetail: { name: 'open_payment_detail', tools },
    changePaymentStatus: {
      name: 'change_payment_status',
      properties: {
        new_payment_status: { type: 'string' },
        booking_id: { type: 'number' },
      },
      tools,
    },
    changePaymentMethod: {
      name: 'change_payment_method',
      properties: {
        payment_method: { type: 'number', description: "the payment method's id" },
        payment_method_text: { type: 'string', description: "the payment method's name" },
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
    clickEditServices: {
      name: 'click_edit_services',
      properties: {
        number_of_services: {
          type: 'number',
          description: 'the number of services on the appointment',
        },
        booking_id: { type: 'number' },
      },
      tools,
    },
    clickAddServices: {
      name: 'click_add_services',
      properties: {
        booking_id: { type: 'number' },
      },
      tools,
    },
    applyServiceModification: {
      name: 'apply_service_modification',
      properties: {
        number_of_services: {
          type: 'number',
          description: 'the number of services on the appointment',
        },
        booking_id: { type: 'number' },
      },
      tools,
    },
    donePaymentDetail: { name: 'done_payment_detail', tools },
    openInvoicesDetail: { name: 'open_invoices_detail', tools },
    openInvoice: { name: 'open_invoice', tools },
    createInvoiceStart: { name: 'create_invoice_start', tools },
    optionsInvoiceDownload: { name: 'options_invoice_download', tools },
    optionsInvoiceShare: { name: 'options_invoice_share', tools },
    shareAllInvoices: { name: 'share_all_invoices', tools },
    invoicesDone: { name: 'invoices_done', tools },
  },
} satisfies TrackingCategoryDefinition;
