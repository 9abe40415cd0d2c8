/*
 * Pairs every alert type with an icon and a colour. The types are taken from alertTexts by a
 * type-only import, so the table is checked against that file at compile time and loads nothing of
 * it at run time.
 */
import type { ColorName } from '@/design-system/palette';
import { type QvIconName, QvIcons } from '@/design-system/QvIcons';

import type { AlertType } from './alertTexts';

/**
 * Record demands an entry for each AlertType: a type added to alertTexts doesn't compile until it
 * has its pair here. The icon comes first, so 'reminder-alert' gives ActionAlarmClock, then
 * turquoise.
 */
export const alertLooks: Record<AlertType, [icon: QvIconName, color: ColorName]> = {
  'cancel-event-alert': [QvIcons.ActionClose, 'red'],
  'delete-event-alert': [QvIcons.ActionClose, 'red'],
  'reschedule-event-alert': [QvIcons.ActionRepeat, 'blue'],
  'event-confirmation-alert': [QvIcons.ActionDoubleCheck, 'turquoise'],
  'patient-check-in': [QvIcons.ContentFileText, 'blue'],
  'new-event-alert': [QvIcons.ActionCalendar, 'turquoise'],
  'new-patient-meesage': [QvIcons.ContentMail, 'blue'],
  'invitation-acepted-alert': [QvIcons.HumanUser, 'turquoise'],
  'reschedule-advance-appointment-event-alert': [QvIcons.ActionRepeat, 'yellow'],
  'wrap-of-the-year-alert': [QvIcons.SymbolsBadgeLike, 'turquoise'],
  'patient-owner-changed-receiver': [QvIcons.HumanPatients, 'turquoise'],
  'batch-owner-changed-receiver': [QvIcons.HumanPatients, 'turquoise'],
  'patient-owner-rejected-sender': [QvIcons.HumanPatients, 'red'],
  'batch-owner-rejected-sender': [QvIcons.HumanPatients, 'red'],
  'patient-owner-committed-sender': [QvIcons.HumanPatients, 'turquoise'],
  'batch-owner-committed-sender': [QvIcons.HumanPatients, 'turquoise'],
  'reminder-alert': [QvIcons.ActionAlarmClock, 'turquoise'],
};
