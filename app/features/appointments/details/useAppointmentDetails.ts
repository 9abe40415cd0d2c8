import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { getFailed } from '@/components/fetched/FailedPart';
import { useOutcome } from '@/components/fetched/useOutcome';
import { loc } from '@/core/localisation';
import { isNotFound, isRefusal, warn } from '@/core/logger';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { isUserTypePermissionGranted, PERMISSION__JOIN_VIDEO_CALL } from '@/core/permissions';
import { popScreen } from '@/navigation';
import { useQuery } from '@/store';
import { GET_APPOINTMENT_BY_ID } from '@/store/appointments/queries';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import { FEATURES, usePackaging } from '@/store/packaging';
import { PAYMENT_AVAILABLE } from '@/store/payments/queries';
import { useGetDoctor } from '@/store/user/useGetDoctor';

/** The visit, and what the user's account allows to do with it. */
export function useAppointmentDetails(id?: number) {
  const query = useQuery(GET_APPOINTMENT_BY_ID, { variables: { id: id ?? 0 }, skip: !id });
  const visit = useOutcome(query, { question: id, select: (answer) => answer.getAppointment });
  const appointment = visit.data;
  useLeaveWhenGone(visit.status === 'failed', query.error);

  const { profile } = useGetDoctor();
  const { hasFeatureBySchedule } = usePackaging();
  const hasPaymentToggle = useUnleashFeatureToggle(UNLEASH_REGISTRY.PaymentNotification);
  const scheduleId = appointment?.scheduleId;
  const payment = useQuery(PAYMENT_AVAILABLE, {
    variables: { scheduleId: scheduleId ?? 0 },
    skip: !scheduleId,
  });
  const usesPayments = profile.userSettings?.paymentNotification === true || hasPaymentToggle;

  return {
    appointment,
    isRefetching: visit.isRefreshing,
    onRefetch: visit.refresh,
    paymentEnabled: usesPayments && payment.data?.getPaymentAvailable?.canBeUsed === true,
    /** Where nobody knows whether the visit can be paid online. */
    failedPayment: usesPayments ? getFailed(payment) : undefined,
    canUserJoinVideoCall: isUserTypePermissionGranted(
      PERMISSION__JOIN_VIDEO_CALL,
      profile.userType,
    ),
    isAdvanceAppointmentEnabled:
      hasFeatureBySchedule(FEATURES.ADVANCE_APPOINTMENT, scheduleId) &&
      profile.advanceAppointmentEnabled === true,
  };
}

/**
 * Leaves a visit that can't be shown, or that the server no longer gives: someone may have deleted it. A
 * refresh that fails otherwise leaves what is on screen.
 */
function useLeaveWhenGone(isMissing: boolean, failure: unknown) {
  const isFocused = useIsFocused();
  const isOver = isMissing || isRefusal(failure);

  useEffect(() => {
    if (!isOver || !isFocused) return;
    tellNetworkFailure(failure);
    // The server only says that something wasn't found.
    if (isNotFound(failure))
      warn({ message: loc.t('appointment_deleted_meanwhile'), asToast: true });
    popScreen();
  }, [isOver, isFocused, failure]);
}
