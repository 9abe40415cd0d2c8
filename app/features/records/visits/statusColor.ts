/*
 * Picks the colour of a visit's dot from two numeric codes, its status and its attendance. Both
 * have to be known codes before either is interpreted; after that a cancellation outranks whatever
 * the attendance says.
 */
import {
  APPOINTMENT_ATTENDANCE,
  APPOINTMENT_ATTENDANCE_COLORS,
  APPOINTMENT_STATUS,
  DEFAULT_APPOINTMENT_STATUS_COLOR,
  handleStatus,
} from '@/core/appointmentStatus';

const { GENERAL_UNDEFINED, GENERAL_ABSENT } = APPOINTMENT_ATTENDANCE;
const isCodeOf = (codes: Record<string, number>, value?: number | null) =>
  Object.values(codes).some((code) => code === value);

/** Of a visit's dot: whether the patient came; a cancelled visit looks like a missed one. */
export function getAppointmentStatusColor(status?: number | null, attendance?: number | null) {
  const isKnown =
    isCodeOf(APPOINTMENT_STATUS, status) && isCodeOf(APPOINTMENT_ATTENDANCE, attendance);
  // Null, undefined or an unfamiliar number in either place ends here, so the lookups below meet
  // known codes only.
  if (!isKnown) return DEFAULT_APPOINTMENT_STATUS_COLOR;
  if (handleStatus(status).isCanceled) return APPOINTMENT_ATTENDANCE_COLORS[GENERAL_ABSENT];
  if (attendance === GENERAL_UNDEFINED) return DEFAULT_APPOINTMENT_STATUS_COLOR;
  return APPOINTMENT_ATTENDANCE_COLORS[attendance ?? GENERAL_UNDEFINED];
}
