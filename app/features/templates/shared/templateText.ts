import { format } from '@/core/dates';

import type { TemplateRecord } from '../requests';
import { getText } from '../templates';

interface Visit {
  startDateTime?: string | null;
  appoinmentAddress?: string | null;
  confirmationUrl?: string | null;
}

export interface TemplateData {
  patient: { fullName?: string | null };
  /** The patient's next one. */
  visit?: Visit | null;
  /** The doctor's public profile. */
  profileUrl?: string | null;
}

/** The kinds of text that speak of more than the patient. */
export const ABOUT_VISIT = 1;
export const ABOUT_BOOKING = 2;

type Values = Record<string, string | null | undefined>;

function listValues(type: number, { patient, visit, profileUrl }: TemplateData): Values {
  const PatientName = patient.fullName;
  if (type === ABOUT_BOOKING) return { PatientName, ProfileUrl: profileUrl };
  if (type !== ABOUT_VISIT) return { PatientName };
  const start = visit?.startDateTime;
  return {
    PatientName,
    Date: start && format(start, 'DD/MM'),
    Hour: start && format(start, 'HH:mm'),
    Address: visit?.appoinmentAddress,
    ConfirmationUrl: visit?.confirmationUrl,
  };
}

/** The text for one patient; what has no value leaves nothing behind. */
export function getTemplateText(template: TemplateRecord, data: TemplateData) {
  const values = listValues(template.type, data);
  return getText(template).replace(/\{\{(\w+)\}\}/g, (placeholder, name: string) =>
    Object.hasOwn(values, name) ? (values[name] ?? '') : placeholder,
  );
}
