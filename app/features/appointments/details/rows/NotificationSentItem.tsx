/*
 * Confirms in one row that the patient was notified of the visit; handleStatus decides that from
 * the status, null included.
 */
import { handleStatus } from '@/core/appointmentStatus';
import { loc } from '@/core/localisation';

import { DetailsItem } from './DetailsItem';

export function NotificationSentItem({ status }: { status: number | null }) {
  if (!handleStatus(status).isNotificationSent) return null;
  return (
    <DetailsItem
      icon="action-check"
      title={loc.t('confirmacion_de_cita_enviada_a_paciente')}
      testID="notification-sent"
    />
  );
}
