/*
 * Shows one of three things for a visit: a note that it is confirmed, a button to confirm it by
 * hand, or nothing. A press is tracked and chosen through the instant setting, whose callback
 * sends the mutation.
 */
import { trackEvent } from '@/analytics';
import { useInstantSetting } from '@/components/saving/useInstantSetting';
import { APPOINTMENT_STATUS, handleStatus } from '@/core/appointmentStatus';
import { loc } from '@/core/localisation';
import { Roboto } from '@/design-system/ScaledText';
import { useMutation } from '@/store';
import { CONFIRM_MANUALLY } from '@/store/appointments/mutations';
import type { Appointment } from '@/store/appointments/types';

import { DetailsItem } from '../rows/DetailsItem';

interface ConfirmationItemProps {
  appointment: Appointment;
}

/** Says that the patient has confirmed the visit, or lets the practice say so. */
export function ConfirmationItem({ appointment }: ConfirmationItemProps) {
  const { id } = appointment;
  const { action: confirmManually } = useMutation(CONFIRM_MANUALLY);
  // The callback needs no chosen value, since the mutation stands for the confirmation itself and
  // takes just the id.
  const status = useInstantSetting(appointment.status, () =>
    confirmManually({ variables: { appointmentId: id } }),
  );
  // Read from the value of the setting and not from the appointment, so the row follows what was
  // chosen here.
  const { isConfirmedByPatientOrDoctor, canConfirmManually } = handleStatus(status.value);

  function confirm() {
    trackEvent('appointmentForm', 'confirmManually');
    status.choose(APPOINTMENT_STATUS.CONFIRMED_BY_ADMIN);
  }

  // Checked first: a confirmed visit shows the note even if it could still be confirmed by hand.
  if (isConfirmedByPatientOrDoctor) {
    return (
      <DetailsItem
        icon="action-double-check"
        title={loc.t('cita_confirmada_por_el_paciente')}
        testID="is-confirmed-by-patient"
      />
    );
  }
  if (!canConfirmManually) return null;
  return (
    <DetailsItem onPress={confirm} testID="can-confirm-manually">
      <Roboto size="sm" color="blue">
        {loc.t('confirmacion_manual_de_cita')}
      </Roboto>
    </DetailsItem>
  );
}
