import { useState } from 'react';
import { trackEvent } from '@/analytics';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { useMutation } from '@/store';
import { ACTIVATE_ONLINE_PAYMENT, DEACTIVATE_ONLINE_PAYMENT } from '@/store/payments/mutations';

interface Switching {
  id: number;
  isOn: boolean;
}

/** Switches a schedule's online payments: the switch moves at once, and back when that fails. */
export function useSwitchPayments(refresh: () => Promise<unknown>) {
  const { action: activate } = useMutation(ACTIVATE_ONLINE_PAYMENT);
  const { action: deactivate } = useMutation(DEACTIVATE_ONLINE_PAYMENT);
  const [switching, setSwitching] = useState<Switching>();

  async function switchPayments({ id, isOn }: Switching) {
    if (switching) return;
    trackEvent(
      'dappPayments',
      isOn ? 'activatePaymentForSchedule' : 'deactivatePaymentForSchedule',
    );
    setSwitching({ id, isOn });
    try {
      await (isOn ? activate : deactivate)({ variables: { id, input: {} } });
      await refresh();
    } catch (failure) {
      tellNetworkFailure(failure);
    } finally {
      setSwitching(undefined);
    }
  }

  return { switching, switchPayments };
}
