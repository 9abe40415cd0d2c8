import { loc } from '@/core/localisation';

import type { TemplateRecord } from './requests';

/** What the doctor writes and puts into the composer. All others are the platform's texts. */
export const OWN_TEMPLATE = 0;

/** The reminders that have a screen to be sent from, by the names of their previews. */
export const quickReminderTypes = { CONFIRM_ATTENDANCE: 101, REQUEST_BOOKING: 103 } as const;

export const isOwn = ({ type }: TemplateRecord) => type === OWN_TEMPLATE;
/** Sent by the doctor's press. */
export const isQuickReply = ({ type }: TemplateRecord) => type >= 100 && type < 200;
/** Sent by the platform, at a booking for instance. */
export const isAutomatic = ({ type }: TemplateRecord) => type >= 200 && type < 300;

export interface RemindedPatient {
  futureBookingId?: number | null;
  canBookOnline?: boolean | null;
}

/** A patient without a next visit has none to confirm. */
export function canBeSentTo({ type }: TemplateRecord, patient: RemindedPatient) {
  if (type === quickReminderTypes.CONFIRM_ATTENDANCE) return Boolean(patient.futureBookingId);
  if (type === quickReminderTypes.REQUEST_BOOKING) return patient.canBookOnline === true;
  return true;
}

export const getTitle = (template: TemplateRecord) =>
  isOwn(template) ? (template.title ?? '') : loc.fromServer(template.title);

/** The text as the patient gets it, placeholders aside. */
export const getText = (template: TemplateRecord) =>
  isOwn(template) || template.useCustomText
    ? (template.customText ?? '')
    : loc.fromServer(template.defaultText);

/** What the editor of a platform text begins with: as long as there is none of the doctor's own, one is added. */
export const getEditorParams = ({ id, type, customText, ...template }: TemplateRecord) => ({
  id: customText ? id : undefined,
  backendType: type,
  customText,
  defaultText: loc.fromServer(template.defaultText),
  useCustomText: template.useCustomText ?? false,
});
