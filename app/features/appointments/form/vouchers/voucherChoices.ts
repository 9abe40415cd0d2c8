import { loc } from '@/core/localisation';
import type { ColorPairing } from '@/design-system/colorVariants';
import type { Voucher } from '@/store/appointments/editionTypes';

export const NO_VOUCHER = -1;

export interface VoucherChoice extends Partial<Voucher> {
  id: number;
  title: string;
  badges?: { name: string; color: ColorPairing }[];
}

/** The used sessions of all, as "3/10". */
function getSessionsText({ numberOfSessions, sessionsLeft }: Voucher) {
  const all = numberOfSessions ?? 0;
  return `${all - (sessionsLeft ?? 0)}/${all}`;
}

/** The visit's own voucher is offered in any case, and no choice at all where there is no voucher. */
export function listVouchers(
  own: Voucher | null | undefined,
  received: readonly Voucher[],
): VoucherChoice[] {
  const others = received.map((voucher) => (voucher.id === own?.id ? own : voucher));
  const vouchers = own?.id && !others.includes(own) ? [...others, own] : others;
  if (vouchers.length === 0) return [];
  return [
    { id: NO_VOUCHER, title: loc.t('booking_drawer_vouchers_selector_no_voucher_associated') },
    ...vouchers.map((voucher) => ({
      ...voucher,
      title: voucher.voucherTypeName ?? '',
      badges: [{ name: getSessionsText(voucher), color: 'turquoise' as const }],
    })),
  ];
}
