import type { ApolloCache } from '@apollo/client';

import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { hideToast } from '@/core/toastChannel';
import { useMutation } from '@/store';
import { ACTIVATE_ONLINE_PAYMENT, DEACTIVATE_ONLINE_PAYMENT } from '@/store/payments/mutations';

/** In the list of the payments screen, and in that of the appointment form. */
function noteSwitched(cache: ApolloCache, id: number, isOn: boolean) {
  for (const __typename of ['PaymentsSchedules', 'ScheduleForBooking']) {
    cache.modify({
      id: cache.identify({ __typename, id }),
      fields: { isOnlinePaymentEnabled: () => isOn },
    });
  }
}

interface SwitchedSchedule {
  id: number;
  isOnlinePaymentEnabled?: boolean | null;
}

/**
 * Switches a schedule's online payments: the switch moves at once, and back when that fails. Then the list
 * on screen is read again, also since a change whose answer was lost may have reached the server.
 */
export function useSwitchPayments(
  readSchedules: () => Promise<readonly SwitchedSchedule[] | null | undefined>,
) {
  const { action: activate, loading: isActivating } = useMutation(ACTIVATE_ONLINE_PAYMENT);
  const { action: deactivate, loading: isDeactivating } = useMutation(DEACTIVATE_ONLINE_PAYMENT);

  async function switchPayments(id: number, isOn: boolean) {
    const request = {
      variables: { id, input: {} },
      update: (cache: ApolloCache) => noteSwitched(cache, id, isOn),
    };
    const answer = { success: true };
    // The failure of the last try is no news any more.
    hideToast();
    try {
      await (isOn
        ? activate({ ...request, optimisticResponse: { activateOnlinePayment: answer } })
        : deactivate({ ...request, optimisticResponse: { deactivateOnlinePayment: answer } }));
    } catch (failure) {
      tellNetworkFailure(failure);
    }
    const schedules = await readSchedules().catch(() => undefined);
    const switched = schedules?.find((schedule) => schedule.id === id);
    // Whoever is told to try again would switch it back.
    if (switched?.isOnlinePaymentEnabled === isOn) hideToast();
  }

  return { isSwitching: isActivating || isDeactivating, switchPayments };
}
