/*
 * Offers to send the patient a payment link, or only tells of it when remote config makes the
 * sending automatic. The form's services and start time decide whether either is drawn. The choice
 * itself lives in the notifications as onlinePaymentType, 1 for on and 0 for off, and is read and
 * written through useNotifications.
 */
import { FormRow } from '@/components/inputs/FormRow';
import { Switch } from '@/components/inputs/Switch';
import { isAfter } from '@/core/dates';
import { useOnChange } from '@/core/effects';
import { loc } from '@/core/localisation';
import { FB_REMOTE_CONFIG_REGISTRY, useRemoteConfig } from '@/core/remoteConfig';
import { showAlert } from '@/platform/alert';

import { InfoMessage } from '../InfoMessage';
import { useNotifications } from '../notifications/useNotifications';
import { useAppointmentValues } from '../useAppointmentValues';

/** Whether the patient gets a link to pay: it is sent unless the user says otherwise. */
export function PaymentLinkSwitch({ isOnlinePaymentEnabled }: { isOnlinePaymentEnabled: boolean }) {
  const { services, startDateTime } = useAppointmentValues('services', 'startDateTime');
  const { notifications, change } = useNotifications();
  const isAutomatic = useRemoteConfig(FB_REMOTE_CONFIG_REGISTRY.isOnlinePaymentAuto);
  const type = notifications?.onlinePaymentType;
  // A missing price counts as 0, so services that are all free or unpriced hide the switch, and so
  // does a start that has passed.
  const isShown =
    isOnlinePaymentEnabled &&
    services.some(({ price }) => (price ?? 0) > 0) &&
    isAfter(startDateTime, new Date());

  useOnChange(isShown, () => {
    // Only a missing type gets the 1. A stored 0 is a number too, so a link that the user has
    // turned off stays off when the switch comes back.
    if (isShown && typeof type !== 'number') change({ onlinePaymentType: 1 });
  });

  if (!isShown) return null;
  if (isAutomatic) {
    return (
      <InfoMessage
        text={loc.t('booking_appointment_modal_payment_info')}
        onPress={() => showAlert(loc.t('payment_online_consultation_send_link_tooltip'))}
      />
    );
  }
  return (
    <FormRow>
      <Switch
        label={loc.t('payment_online_consultation_send_link_toggle')}
        value={Boolean(type)}
        onValueChange={(isOn) => change({ onlinePaymentType: isOn ? 1 : 0 })}
      />
    </FormRow>
  );
}
