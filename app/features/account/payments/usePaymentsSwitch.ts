/*
 * Joins a schedule's online payments to useInstantSetting, which gets the stored value and a
 * function that sends a change.
 */
import { useInstantSetting } from '@/components/saving/useInstantSetting';
import { useMutation } from '@/store';
import { ACTIVATE_ONLINE_PAYMENT, DEACTIVATE_ONLINE_PAYMENT } from '@/store/payments/mutations';

interface SwitchedSchedule {
  id: number;
  isOnlinePaymentEnabled?: boolean | null;
}

/** Whether patients can pay online for visits of a schedule. */
export function usePaymentsSwitch({ id, isOnlinePaymentEnabled }: SwitchedSchedule) {
  const { action: activate } = useMutation(ACTIVATE_ONLINE_PAYMENT);
  const { action: deactivate } = useMutation(DEACTIVATE_ONLINE_PAYMENT);
  // Null and undefined count as off. Both mutations take the same variables, so isOn only picks
  // which one is sent.
  return useInstantSetting(isOnlinePaymentEnabled === true, (isOn) =>
    (isOn ? activate : deactivate)({ variables: { id, input: {} } }),
  );
}
