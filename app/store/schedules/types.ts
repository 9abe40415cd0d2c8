import type { ColorSchema } from '../colorSchemas/queries';

/** One calendar of a doctor: an address, or an online calendar without one. */
export interface Schedule {
  id: number;
  name: string | null;
  displayName: string | null;
  address: string | null;
  /** Only in the single schedule's record, like the other parts of the address. */
  postalCode?: string | null;
  cityName?: string | null;
  provinceName?: string | null;
  phone?: string | null;
  isVirtual: boolean | null;
  guiColor: string | null;
  colorSchemas: Partial<ColorSchema> | null;
  userId: number | null;
  medicalCenterId: number | null;
  medicalCenterName: string | null;
  facilityId: number | null;
  notifyAdvanceAppointment: boolean | null;
  notifyPatients: boolean | null;
  notifyPatientsAdminBookings: boolean | null;
  notifyPatientsReview: boolean | null;
}
