/*
 * Lays out the rows of a loaded visit in two sections, the patient first and then the visit
 * itself. The component keeps no state and decides nothing about single rows: it hands each one
 * the whole appointment or just the fields it needs. The order of the elements is the order on
 * screen.
 */
import type { getFailed } from '@/components/fetched/FailedPart';
import { ListSectionHeader } from '@/components/list/ListSectionHeader';
import { loc } from '@/core/localisation';
import { AIAssistantItem } from '@/features/records/shared/AIAssistantItem';
import type {
  AppointmentScreens,
  SCREEN_KEY_APPOINTMENT_DETAILS,
} from '@/navigation/screens/appointments';
import type { Appointment } from '@/store/appointments/types';

import { ConfirmationItem } from './changes/ConfirmationItem';
import { StatusItem } from './changes/StatusItem';
import { CanceledItem } from './rows/CanceledItem';
import { CommentsItem } from './rows/CommentsItem';
import { DateItem } from './rows/DateItem';
import { DoctorItem } from './rows/DoctorItem';
import { EpisodeItem } from './rows/EpisodeItem';
import { NotificationSentItem } from './rows/NotificationSentItem';
import { NotificationsItem } from './rows/NotificationsItem';
import { PatientItem } from './rows/PatientItem';
import { PaymentStatusItem } from './rows/PaymentStatusItem';
import { ResendLinkItem } from './rows/ResendLinkItem';
import { ScheduleItem } from './rows/ScheduleItem';
import { ServicesItem } from './rows/ServicesItem';
import { SourceItem } from './rows/SourceItem';
import { VideoConsultationItem } from './rows/VideoConsultationItem';
import { VoucherItem } from './rows/VoucherItem';

/**
 * The key is imported as a type, so it can be used here only through typeof; the params thus
 * follow what the navigation declares for this screen.
 */
type Params = AppointmentScreens[typeof SCREEN_KEY_APPOINTMENT_DETAILS];

/**
 * The two picked fields come straight from the route, so a change to their type there reaches this
 * component without a second declaration.
 */
interface AppointmentRowsProps extends Pick<Params, 'episode' | 'navigateToPatientDisabled'> {
  appointment: Appointment;
  /**
   * Goes to the AI assistant's row alone; the other rows keep showing the appointment they were
   * given.
   */
  isRefetching: boolean;
  /**
   * Needed by two rows, the payment status and the resending of the link, which must get the same
   * value to agree with each other.
   */
  paymentEnabled: boolean;
  /**
   * Typed as whatever getFailed returns, and handed on to the payment status row alone.
   */
  failedPayment?: ReturnType<typeof getFailed>;
  /**
   * Matters to the last row alone, the one for notifications.
   */
  isAdvanceAppointmentEnabled: boolean;
}

/** All that there may be to know of a visit: a row without anything to say draws nothing. */
export function AppointmentRows({
  appointment,
  episode,
  navigateToPatientDisabled,
  isRefetching,
  paymentEnabled,
  failedPayment,
  isAdvanceAppointmentEnabled,
}: AppointmentRowsProps) {
  // A fragment adds no view of its own, so the container of the caller lays out the rows directly.
  // Both section headers are drawn without a condition. Patient and schedule may be absent, and
  // the rows for episode and doctor then get undefined.
  return (
    <>
      <ListSectionHeader>{loc.t('detalles_del_paciente')}</ListSectionHeader>
      <PatientItem
        appointment={appointment}
        navigateToPatientDisabled={navigateToPatientDisabled}
      />
      <EpisodeItem episode={episode} patientId={appointment.patient?.id} />
      <ListSectionHeader>{loc.t('detalles_de_la_cita')}</ListSectionHeader>
      <DateItem start={appointment.start} end={appointment.end} />
      <StatusItem appointment={appointment} />
      <CanceledItem status={appointment.status} />
      <PaymentStatusItem {...{ appointment, paymentEnabled, failedPayment }} />
      <SourceItem appointment={appointment} />
      <ServicesItem eventServices={appointment.eventServices} />
      <VoucherItem voucher={appointment.voucher} />
      <VideoConsultationItem appointment={appointment} />
      <ResendLinkItem appointment={appointment} paymentEnabled={paymentEnabled} />
      <DoctorItem doctorName={appointment.schedule?.doctorName} />
      <ScheduleItem appointment={appointment} />
      <AIAssistantItem appointment={appointment} isRefetchingAppointment={isRefetching} />
      <NotificationSentItem status={appointment.status} />
      <ConfirmationItem appointment={appointment} />
      <CommentsItem comments={appointment.comments} />
      <NotificationsItem
        appointment={appointment}
        isAdvanceAppointmentEnabled={isAdvanceAppointmentEnabled}
      />
    </>
  );
}
