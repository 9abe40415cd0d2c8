import type { Patient } from '../patients/types';
import type {
  AppointmentForEdition,
  AppointmentNotifications,
  PatientForEdition,
  RecurrentSettings,
  ServiceForEdition,
  Voucher,
} from './editionTypes';

/** A booked service, with what the form adds to show it and to tell two durations apart. */
export interface BookedService extends Partial<ServiceForEdition> {
  id: number;
  duration: number;
  selectorId?: string;
  title?: string;
  subtitle?: string;
  badges?: { name: string; color: string }[];
}

/** Weekly on the weekday of the start as long as no days are chosen. A new series has no `onConflict`. */
export type SeriesSettings = Omit<RecurrentSettings, 'onConflict'> &
  Partial<Pick<RecurrentSettings, 'onConflict'>>;

/** What the appointment form holds: its choices and, for an edit, all that was loaded. */
export interface AppointmentFormValues
  extends Partial<
    Omit<
      AppointmentForEdition,
      'patient' | 'services' | 'notifications' | 'startDateTime' | 'recurrentSettings'
    >
  > {
  startDateTime: Date | string;
  /** Absent until one is chosen, as the schedule. */
  patientId?: number;
  /** The summary that an edited appointment brings, until the whole record has arrived. */
  patient?: Patient | PatientForEdition | null;
  isNewPatient?: boolean;
  scheduleId?: number;
  isEditing: boolean;
  services: BookedService[];
  /** The voucher with which an edited appointment was loaded. */
  appointmentVoucher?: Voucher | null;
  voucherId?: number | null;
  voucherTypeId?: number | null;
  /** Null for an appointment that doesn't repeat. */
  recurrentSettings?: SeriesSettings | null;
  notifications?: Partial<AppointmentNotifications> | null;
}

/** The body that creates or changes an appointment. */
export interface AppointmentRequest extends AppointmentFormValues {
  /** "YYYY-MM-DDTHH:mm", local time. */
  startDateTime: string;
  patientId: number;
  scheduleId: number;
  /** Whether the patient is told of a moved start. */
  notifyPatient: boolean;
  /** Whether the old time is offered to other patients. */
  sendAdvanceAppointment: boolean;
  /** For one of a series: 0 changes it alone, 1 all that follow too. */
  recurrentOperationMode?: 0 | 1;
}
