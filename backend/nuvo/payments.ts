/*
 * Serves the online-payment endpoints of an account and its schedules. The account's payment state
 * moves on when its profile is read: the first read that comes 30 seconds or more after the
 * submission makes it 'onboarded'. The switch of a schedule lives in that schedule's details,
 * where the list, the availability check and the two activation routes share it.
 */
import { setPaymentState } from '../data/payments';
import { nowIn, secondsBetween } from '../data/time';
import type { Call } from '../http/call';
import { find } from '../http/checks';
import { badRequest, notAllowed } from '../http/refusal';
import type { Routes } from '../http/router';
import { scheduleFor, schedulesFor } from './access';

/** Seconds from the end of the onboarding until the account is open. */
const VERIFICATION = 30;

const setEnabled = (isEnabled: boolean) => (call: Call) => {
  const { details, payments } = scheduleFor(call, call.params.id);
  // Both directions are refused alike: where payments can't be activated or are bundled, they
  // can't be switched off here either.
  if (!payments.canActivatePayments || payments.isBundled) throw notAllowed();
  details.isOnlinePaymentEnabled = isEnabled;
  return { success: true };
};

export const paymentRoutes: Routes = {
  'GET /api/payments/profile': ({ data, account }) => {
    const { submittedAt, ...profile } = account.payments;
    // Submitted at 09:00:00 and read at 09:00:29, the difference of 29 still returns the stored
    // profile; from 09:00:30 on the account is onboarded.
    if (!submittedAt || secondsBetween(String(submittedAt), nowIn(data)) < VERIFICATION) {
      return profile;
    }
    // As long as a submission time is stored, each read after the wait comes here again.
    delete account.payments.submittedAt;
    return setPaymentState(account, 'onboarded');
  },
  'GET /api/payments/schedules': (call) =>
    schedulesFor(call).map(({ id, details, payments, colorSchemaId }) => ({
      scheduleId: id,
      address: details.address,
      displayName: details.displayName,
      isBundled: payments.isBundled,
      isAvailableOnline: details.active,
      isOnlinePaymentEnabled: details.isOnlinePaymentEnabled,
      isPaymentAvailable: payments.canActivatePayments,
      canActivatePayments: payments.canActivatePayments,
      colorSchemaId,
    })),
  'GET /api/payments/{id}/is-available-for-payment': (call) => ({
    canBeUsed: scheduleFor(call, call.params.id).details.isOnlinePaymentEnabled,
  }),
  'POST /api/payments/activate-schedule/{id}': setEnabled(true),
  'POST /api/payments/deactivate-schedule/{id}': setEnabled(false),
  'POST /api/payments/events/{id}/reminder': (call) => {
    const visit = find(call.data.appointments, call.params.id, 'Appointment');
    // The result is dropped: the lookup is there to refuse a visit whose schedule is out of reach,
    // before the patient is looked at.
    scheduleFor(call, visit.scheduleId);
    if (!call.data.patients[visit.patientId]?.phone) throw badRequest('The patient has no phone');
  },
};
