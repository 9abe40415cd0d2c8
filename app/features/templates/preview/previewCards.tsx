/*
 * Maps each kind of message to the picture of its card: translation keys for the heading and a
 * function that draws what can be pressed. `Card` in the preview looks an entry up by type and
 * calls `widget` with whether the message is real. The small components here draw the pieces the
 * entries share, none of them with a press handler. Kinds that look alike share one object or
 * spread common texts, so a change there reaches all of them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { loc, type TranslationKey } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { type QvIconName, QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';

interface PreviewCard {
  /**
   * Without it the card has no heading at all, and a title or subtitle from the caller is left out
   * too.
   */
  title?: TranslationKey;
  /** By default, from whom the request comes. */
  subtitle?: TranslationKey;
  /**
   * Draws a line through the subtitle, whether it is the standard one or the caller's.
   */
  isSubtitleStruck?: boolean;
  /** What the patient can press. */
  widget: (isReal: boolean) => ReactNode;
}

/**
 * What a button or link shows; `text` is a translation key, looked up at render time rather than
 * when the module loads.
 */
interface ActionProps {
  icon: QvIconName;
  text: TranslationKey;
}

/**
 * Grey in a sample and in the button's own colours when real. With `isReal` true the style is
 * `false`, which React Native ignores.
 */
const PrimaryAction = ({ icon, text, isReal }: ActionProps & { isReal: boolean }) => (
  <QvButton variant="primary" iconLeft={icon} style={!isReal && styles.sample}>
    {loc.t(text)}
  </QvButton>
);

/**
 * Takes no `isReal`, so it looks the same in a sample and in a real message.
 */
const SecondaryAction = ({ icon, text }: ActionProps) => (
  <QvButton iconLeft={icon}>{loc.t(text)}</QvButton>
);

/**
 * The text stretches between the two icons and so pushes the caret to the right edge.
 */
const PreviewLink = ({ icon, text }: ActionProps) => (
  <View style={styles.link}>
    <QvIcon name={icon} color="gray600" />
    <QvText style={styles.text}>{loc.t(text)}</QvText>
    <QvIcon name={QvIcons.CaretCaretRight} color="gray600" />
  </View>
);

/**
 * Like `PreviewLink`, but without a leading icon and with a small one at the end.
 */
const DocumentRow = ({ text }: { text: TranslationKey }) => (
  <View style={styles.link}>
    <QvText style={styles.text}>{loc.t(text)}</QvText>
    <QvIcon name={QvIcons.ActionOut} size="xs" color="gray600" />
  </View>
);

/**
 * Spread into a link in three cards and into a button in a fourth. `as const` keeps the text a
 * literal, which a `TranslationKey` needs; as a plain `string` it would not fit.
 */
const manageVisit = {
  icon: QvIcons.ActionCalendar,
  text: 'chat_visit_state_booking_confirmation_info_cta_manage',
} as const;

/**
 * Used under two keys below, as the same kind goes by two names. It has no subtitle, so the card
 * falls back to the line with the doctor's name.
 */
const attendance: PreviewCard = {
  title: 'chat_visit_state_attendance_confirmation_patient_view_title',
  widget: (isReal) => (
    <>
      <PrimaryAction
        icon={QvIcons.ActionCheck}
        text="chat_visit_state_attendance_confirmation_patient_view_cta_confirm"
        isReal={isReal}
      />
      <SecondaryAction
        icon={QvIcons.ActionClose}
        text="chat_visit_state_attendance_confirmation_patient_view_cta_not_confirm"
      />
    </>
  ),
};

/**
 * Shared by both booking confirmations; the cancellation card borrows the subtitle alone.
 */
const bookingTexts = {
  title:
    'messages_settings_page_quick_reminders_default_message_preview_booking_confirmation_title',
  subtitle:
    'messages_settings_page_quick_reminders_default_message_preview_booking_confirmation_subtitle',
} as const;

/** The card that each kind of message brings along. */
export const previewCards: Record<string, PreviewCard | undefined> = {
  REQUEST_BOOKING: {
    title: 'mobile_send_message_templates_next_time_book_online_title',
    // Without a subtitle here, the line with the doctor's name stands above this button unless the
    // caller gives another.
    widget: (isReal) => (
      <PrimaryAction
        icon={QvIcons.ActionCalendar}
        text="chat_visit_state_cta_check_calendar"
        isReal={isReal}
      />
    ),
  },
  CONFIRM_ATTENDANCE: attendance,
  AttendanceConfirmation: attendance,
  BookingConfirmation: { ...bookingTexts, widget: () => <PreviewLink {...manageVisit} /> },
  BookingConfirmationWithCheckin: {
    ...bookingTexts,
    // Takes no notice of `isReal`: neither button is a primary one, so there is nothing to grey
    // out.
    widget: () => (
      <>
        <SecondaryAction
          icon={QvIcons.ContentFileText}
          text="chat_visit_state_pre_checkin_patient_view_cta_request"
        />
        <SecondaryAction {...manageVisit} />
      </>
    ),
  },
  AppointmentReschedulation: {
    title: 'messages_settings_page_quick_reminders_default_message_preview_rescheduled_visit_title',
    subtitle:
      'messages_settings_page_quick_reminders_default_message_preview_rescheduled_visit_subtitle',
    widget: () => <PreviewLink {...manageVisit} />,
  },
  AppointmentCancelation: {
    title: 'chat_visit_state_booking_confirmation_info_state_cancelled',
    subtitle: bookingTexts.subtitle,
    isSubtitleStruck: true,
    // The same link as on a confirmed visit; what sets this card apart is its title and the struck
    // subtitle.
    widget: () => <PreviewLink {...manageVisit} />,
  },
  /** The documents alone. */
  BookingServiceFiles: {
    // With no title set, `Card` skips the heading and its divider, so the one divider shown is the
    // one between these two rows.
    widget: () => (
      <>
        <DocumentRow text="chat_communication_admin_booking_attendance_confirmation_doctor_message_document_sharing_doc_1" />
        <QvDivider />
        <DocumentRow text="chat_communication_admin_booking_attendance_confirmation_doctor_message_document_sharing_doc_2" />
      </>
    ),
  },
};

/**
 * `sample` recolours the border along with the background, or the button would keep an outline in
 * its usual colour.
 */
const styles = StyleSheet.create({
  sample: { backgroundColor: palette.gray500, borderColor: palette.gray500 },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
