import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: true, ga: true };

export default {
  name: 'BOOKING',
  description: 'The booking drawer of the practice-management calendar.',
  actions: {
    startCreateBooking: { name: 'start_create_booking', tools },
    checkBooking: {
      name: 'check_booking',
      properties: {
        sub_action: { type: 'string', description: 'where the drawer was opened from' },
      },
      tools,
    },
    createBooking: { name: 'create_booking', tools },
    changeConfirmationStatus: {
      name: 'change_confirmation_status',
      properties: {
        sub_action: { type: 'string', values: ['confirmed', 'not_confirmed'] },
      },
      tools,
    },
    startCreateBlock: { name: 'start_create_block', tools },
    createBlock: {
      name: 'create_block',
      properties: {
        sub_action: {
          type: 'string',
          values: ['all_day', 'partial'],
          description: 'how long the block lasts',
        },
      },
      tools,
    },
    createNote: { name: 'create_note', tools },
    startChangeDate: { name: 'start_change_date', tools },
    changeDate: { name: 'change_date', tools },
    startChangeTime: { name: 'start_change_time', tools },
    changeTime: { name: 'change_time', tools },
    changePersonalizedTime: { name: 'change_personalized_time', tools },
    changeStandardTime: { name: 'change_standard_time', tools },
    changeHour: { name: 'change_hour', tools },
    changeMinute: { name: 'change_minute', tools },
    changeRecurrencyStatus: {
      name: 'change_recurrency_status',
      properties: {
        object_type: { type: 'string', values: ['daily', 'monthly', 'custom'] },
      },
      tools,
    },
    startChangeSchedule: { name: 'start_change_schedule', tools },
    changeSchedule: { name: 'change_schedule', tools },
    startChangeService: { name: 'start_change_service', tools },
    changeService: { name: 'change_service', tools },
    startChangeDuration: { name: 'start_change_duration', tools },
    changeDuration: { name: 'change_duration', tools },
    changePrice: { name: 'change_price', tools },
    joinVideoConsultation: { name: 'join_video_consultation', tools },
    changePaymentMethod: {
      name: 'change_payment_method',
      properties: {
        object_type: { type: 'string', description: "the payment method's name" },
      },
      tools,
    },
    sellVoucher: { name: 'sell_voucher', tools },
    redeemVoucher: { name: 'redeem_voucher', tools },
    unredeemVoucher: { name: 'unredeem_voucher', tools },
    openInvoice: { name: 'open_invoice', tools },
    startCreateInvoice: { name: 'start_create_invoice', tools },
    selectPatient: { name: 'select_patient', tools },
    createNewPatient: { name: 'create_new_patient', tools },
    editPatient: { name: 'edit_patient', tools },
    selfupgradeEhrShown: { name: 'selfupgrade_ehr_shown', tools },
    selfupgradeEhrClick: { name: 'selfupgrade_ehr_click', tools },
    ehrPatient: { name: 'ehr_patient', tools },
    appointmentsListPatient: { name: 'appointments_list_patient', tools },
    changeNamePatient: { name: 'change_name_patient', tools },
    changeSurnamePatient: { name: 'change_surname_patient', tools },
    changeEmailPatient: { name: 'change_email_patient', tools },
    changePhonePatient: { name: 'change_phone_patient', tools },
    changeInsuranceStatusPatient: {
      name: 'change_insurance_status_patient',
      properties: {
        sub_action: { type: 'string', values: ['insured', 'private'] },
      },
      tools,
    },
    changeInsurancePatient: {
      name: 'change_insurance_patient',
      properties: {
        object_type: { type: 'string', description: "the insurance's name" },
      },
      tools,
    },
    changeMarketingConsentPatient: {
      name: 'change_marketing_consent_patient',
      properties: {
        sub_action: { type: 'string', values: ['yes', 'no'] },
      },
      tools,
    },
    openPatientProfile: { name: 'open_patient_profile', tools },
    startCloseDrawer: { name: 'start_close_drawer', tools },
    closeDrawerSaving: { name: 'close_drawer_saving', tools },
    closeDrawerCanceling: { name: 'close_drawer_canceling', tools },
    changeNotification: {
      name: 'change_notification',
      properties: {
        object_type: {
          type: 'string',
          values: [
            'booking_confirmation',
            'booking_reminder',
            'free_slot',
            'book_online',
            'online_payment',
            'pre-checkin_survey',
          ],
          description: 'the notification',
        },
        sub_action: { type: 'boolean', description: 'whether it is switched on' },
      },
      tools,
    },
    suShownNotifyAdvanceAppointment: { name: 'su_shown_notify_advance_appointment', tools },
    suClickNotifyAdvanceAppointment: { name: 'su_click_notify_advance_appointment', tools },
    startCancelBooking: { name: 'start_cancel_booking', tools },
    cancelBooking: {
      name: 'cancel_booking',
      properties: {
        object_type: {
          type: 'string',
          values: ['no_message', 'doctors_reason', 'other', 'patient_requested', 'no_reason'],
          description: 'the kind of cancellation',
        },
      },
      tools,
    },
    moreOptions: { name: 'more_options', tools },
    nextAppointmentStart: { name: 'next_appointment_start', tools },
    checkEventsHistory: { name: 'check_events_history', tools },
    sendReminderStart: { name: 'send_reminder_start', tools },
    startEhrEpisode: { name: 'start_ehr_episode', tools },
    sendMessageStart: {
      name: 'send_message_start',
      properties: {
        object_type: { type: 'string', description: 'the name of the message template' },
      },
      tools,
    },
    showResults: { name: 'show_results', tools },
    showNoResults: { name: 'show_no_results', tools },
    clickResults: { name: 'click_results', tools },
  },
} satisfies TrackingCategoryDefinition;
