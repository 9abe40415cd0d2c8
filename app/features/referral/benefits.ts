import { getDeviceLocaleCode, loc } from '@/core/localisation';

/** What the doctor earns for each colleague who joins, as the marketplace names it. */
const REFERRAL_PROGAM_BENEFIT_TYPES = {
  NONE: 'none',
  RATE_DISCOUNT: 'nextPeriodRateDiscount',
  FLAT_PRICE: 'nextPeriodFlatPrice',
  DISCOUNT: 'discount',
} as const;

const { RATE_DISCOUNT, FLAT_PRICE, DISCOUNT } = REFERRAL_PROGAM_BENEFIT_TYPES;

export interface Benefit {
  type?: string | null;
  /** Of money, or in percent. */
  value?: number | null;
  currency?: string | null;
}

function styleOf({ type, currency }: Benefit): Intl.NumberFormatOptions | undefined {
  if (type === RATE_DISCOUNT) return { style: 'percent' };
  if (type === FLAT_PRICE || type === DISCOUNT) {
    return { style: 'currency', currency: currency ?? 'USD' };
  }
}

/** The benefit as "€49.90" or "15%"; empty where there is none. */
export function getLocalizedBenefit(benefit: Benefit, locale: string = getDeviceLocaleCode()) {
  const style = styleOf(benefit);
  const value = Math.abs(benefit.value ?? 0);
  if (!value || !style) return '';
  const options = {
    ...style,
    minimumFractionDigits: Number.isInteger(value) ? 0 : 2,
    maximumFractionDigits: 2,
  };
  try {
    const text = new Intl.NumberFormat(locale, options).format(
      style.style === 'percent' ? value / 100 : value,
    );
    return text.replaceAll('\u00a0', ' ');
  } catch {
    // The currency comes from the server, and an unknown one can't be written.
    return '';
  }
}

/** The sentence that invites, with the benefit where there is one. */
export function getInvitationText(benefit: Benefit): string {
  const text = getLocalizedBenefit(benefit);
  switch (text && benefit.type) {
    case DISCOUNT:
      return loc.t('referral_program_invitation_text_discount', { discount: text });
    case FLAT_PRICE:
      return loc.t('referral_program_invitation_text_amount', { amount: text });
    case RATE_DISCOUNT:
      return loc.t('referral_program_invitation_text_percentage', { percentage: text });
    default:
      return loc.t('referral_program_invitation_text_no_discount');
  }
}
