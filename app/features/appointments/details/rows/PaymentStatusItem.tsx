/*
 * Shows the state of an online payment as a coloured box with a short text. A visit without an
 * online payment type has no row; after that a failed check of the payments comes first, and only
 * then whether payments are enabled. The status then picks text and look separately: getText
 * chooses the words, the two Look constants the colours.
 */
import { StyleSheet, View } from 'react-native';

import { FailedPart, type getFailed } from '@/components/fetched/FailedPart';
import { APPOINTMENT_PAYMENT_STATUS } from '@/core/appointmentStatus';
import { loc, type TranslationKey } from '@/core/localisation';
import { type ColorName, palette } from '@/design-system/palette';
import { Roboto } from '@/design-system/ScaledText';
import type { Appointment } from '@/store/appointments/types';

import { DetailsItem } from './DetailsItem';

interface PaymentStatusItemProps {
  appointment: Appointment;
  paymentEnabled: boolean;
  failedPayment?: ReturnType<typeof getFailed>;
}

/** Whether a visit that can be paid online has been. */
export function PaymentStatusItem({
  appointment,
  paymentEnabled,
  failedPayment,
}: PaymentStatusItemProps) {
  const { onlinePaymentType, onlinePaymentStatus } = appointment;
  if (onlinePaymentType === null) return null;
  // This has to come before the check of paymentEnabled: useAppointmentDetails takes that flag
  // from the data of the same query, so a query that failed without data leaves it false and the
  // failure would go unseen.
  if (failedPayment) {
    const name = loc.t('payment_online_consultation_status_selector_stripe');
    return (
      <DetailsItem>
        <FailedPart name={name} {...failedPayment} />
      </DetailsItem>
    );
  }
  if (!paymentEnabled) return null;
  // Only PAID takes the turquoise look; other statuses, null among them, get the grey one.
  const isPaid = onlinePaymentStatus === APPOINTMENT_PAYMENT_STATUS.PAID;
  const { color, border, background } = isPaid ? paidLook : plainLook;
  return (
    <DetailsItem>
      <View
        style={[styles.box, { borderColor: palette[border], backgroundColor: palette[background] }]}
      >
        <Roboto color={color} numberOfLines={1}>
          {loc.t(getText(onlinePaymentStatus))}
        </Roboto>
      </View>
    </DetailsItem>
  );
}

/** A refund that failed leaves the visit paid. */
function getText(status: number | null): TranslationKey {
  // A status that is none of these three, null included, reads as not paid.
  const { PAID, REFUNDED, REFUNDED_FAILED } = APPOINTMENT_PAYMENT_STATUS;
  if (status === REFUNDED) return 'payment_online_consultatoin_status_refunded';
  return status === PAID || status === REFUNDED_FAILED
    ? 'payment_online_consultation_status_selector_paid'
    : 'payment_online_consultation_status_selector_not_paid';
}

type Look = Record<'color' | 'border' | 'background', ColorName>;
const paidLook: Look = {
  color: 'turquoiseDark',
  border: 'turquoiseDark',
  background: 'turquoiseLight',
};
const plainLook: Look = { color: 'gray900', border: 'gray300', background: 'gray100' };

const styles = StyleSheet.create({
  box: {
    maxWidth: 450,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
  },
});
