/*
 * Shows the voucher used for a visit, with a badge that sets its bookings against its sessions: 3
 * bookings of 10 sessions read "3/10". No voucher, no row.
 */
import { QvBadge } from '@/design-system/QvBadge';
import type { AppointmentVoucher } from '@/store/appointments/types';

import { DetailsItem } from './DetailsItem';

export function VoucherItem({ voucher }: { voucher: AppointmentVoucher | null }) {
  if (!voucher) return null;
  return (
    <DetailsItem
      icon="content-file-text"
      title={voucher.voucherTypeName}
      renderRight={
        <QvBadge color="turquoise" emphasis="low">
          {`${voucher.totalBookings}/${voucher.voucherTypeNumberOfSessions}`}
        </QvBadge>
      }
    />
  );
}
