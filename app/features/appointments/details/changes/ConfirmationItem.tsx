import { trackEvent } from '@/analytics';
import { APPOINTMENT_STATUS, handleStatus } from '@/core/appointmentStatus';
import { loc } from '@/core/localisation';
import { Roboto } from '@/design-system/ScaledText';
import { setShouldRefresh } from '@/features/calendar/shared/atoms';
import { handleSyncIssues } from '@/features/calendar/shared/syncIssues';
import { useMutation } from '@/store';
import { CONFIRM_MANUALLY } from '@/store/appointments/mutations';
import type { Appointment } from '@/store/appointments/types';

import { DetailsItem } from '../rows/DetailsItem';
import { takeBack } from './takeBack';
import { expectAnswer, updateVisit } from './updateVisit';

interface ConfirmationItemProps {
  appointment: Appointment;
  onRefused: () => void;
}

/** Says that the patient has confirmed the visit, or lets the practice say so. */
export function ConfirmationItem({ appointment, onRefused }: ConfirmationItemProps) {
  const { action: confirmManually } = useMutation(CONFIRM_MANUALLY);
  const { id, status } = appointment;
  const { isConfirmedByPatientOrDoctor, canConfirmManually } = handleStatus(status);

  async function confirm() {
    trackEvent('appointmentForm', 'confirmManually');
    try {
      await confirmManually({
        variables: { appointmentId: id },
        optimisticResponse: {
          confirmManually: expectAnswer(id, { status: APPOINTMENT_STATUS.CONFIRMED_BY_ADMIN }),
        },
        update: (cache, { data }) =>
          updateVisit(cache, id, { status: data?.confirmManually?.status }),
      });
    } catch (failure) {
      return takeBack(onRefused)(failure);
    }
    await handleSyncIssues();
    setShouldRefresh(true);
  }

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
