import type { Call } from '../http/call';
import { find } from '../http/checks';
import { badRequest, notAllowed } from '../http/refusal';
import type { Routes } from '../http/router';
import { scheduleFor, schedulesFor } from './access';

const setEnabled = (isEnabled: boolean) => (call: Call) => {
  const { details, payments } = scheduleFor(call, call.params.id);
  if (!payments.canActivatePayments || payments.isBundled) throw notAllowed();
  details.isOnlinePaymentEnabled = isEnabled;
  return { success: true };
};

export const paymentRoutes: Routes = {
  'GET /api/payments/profile': ({ account }) => account.payments,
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
    scheduleFor(call, visit.scheduleId);
    if (!call.data.patients[visit.patientId]?.phone) throw badRequest('The patient has no phone');
  },
};
