import { getIsTime48hLater } from '@/core/dates';
import type { AppointmentFormValues } from '@/store/appointments/requestTypes';

/** Who pays in advance to keep a visit that the practice books. */
const UPFRONT = { newPatients: 1, knownPatients: 2, all: 3 } as const;

export function getDefaultProtection(upfront?: number | null, isNewPatient?: boolean) {
  if (isNewPatient === undefined) return false;
  if (upfront === UPFRONT.newPatients) return isNewPatient;
  if (upfront === UPFRONT.knownPatients) return !isNewPatient;
  return upfront === UPFRONT.all;
}

const BOOKED_BY_PATIENT = 1;

type Visit = Pick<
  AppointmentFormValues,
  'isEditing' | 'scheduledBy' | 'startDateTime' | 'patient' | 'recurrentSettings'
>;

/** There must be time to pay, and a phone that gets the request. */
export const canBeProtected = ({
  isEditing,
  scheduledBy,
  startDateTime,
  patient,
  recurrentSettings,
}: Visit) =>
  !(isEditing && scheduledBy === BOOKED_BY_PATIENT) &&
  getIsTime48hLater(startDateTime) &&
  Boolean(patient?.phone) &&
  !((recurrentSettings?.recurrentType ?? 0) > 0);
