/*
 * Holds a plain lookup table from the name of an automatic message to its icon, its texts and the
 * type of its preview. The value type includes undefined, so whoever looks up a name has to handle
 * one that has no entry. Texts are kept as translation keys, which lets the table be built when
 * the module loads, before any language is set up.
 */
import type { TranslationKey } from '@/core/localisation';
import { type QvIconName, QvIcons } from '@/design-system/QvIcons';

interface AutomaticMessage {
  icon: QvIconName;
  title: TranslationKey;
  /**
   * Has to be written out for each message: the endings vary between descr_for_mobile, descr and
   * desc, so it can't be built from the title's key.
   */
  subtitle: TranslationKey;
  /**
   * Missing for the check-in request, so readers must allow for undefined. It can't be derived
   * from the table's key either: CREATED_BOOKING goes with BookingConfirmation.
   */
  previewType?: string;
}

/** How each message that the platform sends by itself is presented. */
export const automaticMessages: Record<string, AutomaticMessage | undefined> = {
  CONFIRM_ATTENDANCE: {
    icon: QvIcons.ActionDoubleCheck,
    title: 'messages_settings_page_automatic_messages_appointment_reminder',
    subtitle: 'messages_settings_page_automatic_messages_appointment_reminder_descr_for_mobile',
    previewType: 'AttendanceConfirmation',
  },
  CREATED_BOOKING: {
    icon: QvIcons.ActionCalendarWithCheck,
    title: 'messages_settings_page_automatic_messages_booking_confirmation',
    subtitle: 'messages_settings_page_automatic_messages_booking_confirmation_descr_for_mobile',
    previewType: 'BookingConfirmation',
  },
  CREATED_BOOKING_WITH_CHECK_IN: {
    icon: QvIcons.ContentFileText,
    title: 'messages_settings_page_automatic_messages_pre_checkin',
    subtitle: 'messages_settings_page_automatic_messages_pre_checkin_descr_for_mobile',
    previewType: 'BookingConfirmationWithCheckin',
  },
  RESCHEDULED_BOOKING: {
    icon: QvIcons.ActionClock,
    title: 'messages_settings_page_automatic_messages_rescheduled_appointment',
    subtitle: 'messages_settings_page_automatic_messages_rescheduled_appointment_desc',
    previewType: 'AppointmentReschedulation',
  },
  CANCELLED_BOOKING: {
    icon: QvIcons.ActionCalendarOff,
    title: 'messages_settings_page_automatic_messages_cancelled_appointment',
    subtitle: 'messages_settings_page_automatic_messages_cancelled_appointment_descr',
    previewType: 'AppointmentCancelation',
  },
  BOOKING_SERVICE_FILES: {
    icon: QvIcons.ContentFileText,
    title: 'messages_settings_page_automatic_messages_appointment_confirmation_with_document',
    subtitle:
      'messages_settings_page_automatic_messages_appointment_confirmation_with_document_descr_for_mobile',
    previewType: 'BookingServiceFiles',
  },
  /** A request for the patient's data comes without a name. */
  '': {
    icon: QvIcons.ContentFileText,
    title: 'messages_settings_page_automatic_messages_check_in_request',
    subtitle: 'messages_settings_page_automatic_messages_check_in_request_descr',
  },
};
