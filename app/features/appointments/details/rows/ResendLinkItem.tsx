/*
 * Offers a link that has the payment link sent by SMS, and hides the whole row once it is pressed.
 * The visit decides whether it can be paid, the caller whether payments are enabled, and a lock in
 * local state whether it was pressed lately. Pressing sets the lock, which starts a timer that
 * opens it again.
 */
import { useEffect, useState } from 'react';

import { handleStatus } from '@/core/appointmentStatus';
import { loc } from '@/core/localisation';
import { success } from '@/core/logger';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { QvLink } from '@/design-system/QvLink';
import { useMutation } from '@/store';
import type { Appointment } from '@/store/appointments/types';
import { SEND_PAYMENT_LINK } from '@/store/payments/mutations';

import { DetailsItem } from './DetailsItem';

/**
 * In ms: 10 * 60,000 = 600,000, which is ten minutes.
 */
const LOCK = 10 * 60_000;

interface ResendLinkItemProps {
  appointment: Appointment;
  paymentEnabled: boolean;
}

/**
 * Sends the patient's phone a link to pay an online visit, at most every ten minutes. Nobody is asked to
 * pay for a cancelled one.
 */
export function ResendLinkItem({ appointment, paymentEnabled }: ResendLinkItemProps) {
  const { id, patient, schedule, status, onlinePaymentStatus } = appointment;
  // Needs a virtual schedule, a phone to send to and no payment status yet. The chain may end in
  // undefined or an empty string, so use it only as a condition.
  const canBePaid =
    schedule?.isVirtual &&
    patient?.phone &&
    !patient.deleted &&
    !onlinePaymentStatus &&
    !handleStatus(status).isCanceled;
  const { action: sendLink } = useMutation(SEND_PAYMENT_LINK);
  const [isLocked, setIsLocked] = useState(false);

  // The cleanup stops the timer when the row is unmounted, so no state is set afterwards.
  useEffect(() => {
    if (!isLocked) return;
    const timer = setTimeout(() => setIsLocked(false), LOCK);
    return () => clearTimeout(timer);
  }, [isLocked]);

  async function send() {
    // Locked before the request starts, so that a second press can't send another SMS while the
    // first is under way.
    setIsLocked(true);
    try {
      await sendLink({ variables: { appointmentId: id, input: {} } });
      success({
        message: loc.t('payment_online_consultation_payment_link_SMS_sent'),
        asToast: true,
      });
    } catch (failure) {
      tellNetworkFailure(failure);
    }
  }

  if (isLocked || !paymentEnabled || !canBePaid) return null;
  return (
    <DetailsItem
      icon="human-receive-cash"
      title={loc.t('payment_online_consultation_payment_link_title')}
    >
      <QvLink inline emphasis="medium" size="sm" onPress={send} testID="send-payment-link">
        {loc.t('payment_online_consultation_send_payment_link_sms')}
      </QvLink>
    </DetailsItem>
  );
}
