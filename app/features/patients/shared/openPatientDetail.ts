/*
 * Opens the patient's detail screen, passing only the id, then records the selection for
 * analytics.
 */
import { trackEvent } from '@/analytics';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_PATIENT_DETAILS } from '@/navigation/screens/patients';

export function openPatientDetail({ id }: { id: number }) {
  openScreenWithPush(SCREEN_KEY_PATIENT_DETAILS, { patientId: id });
  trackEvent('patientsList', 'selectPatient');
}
