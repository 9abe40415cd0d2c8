/**
 * Turns an account's commercial type and the pricing switch into access flags, each of which is
 * open unless the type is on that flag's list of excluded plans.
 */
const COMMERCIAL_TYPES = {
  PLUS: 'plus',
  PROMO: 'promo',
  STARTER: 'starter',
  VIP: 'vip',
} as const;

const { PLUS, PROMO, STARTER } = COMMERCIAL_TYPES;

/** What the account's plan includes; everything while no plan is known. */
export function getCommercialTypeAccesses(
  commercialType: string | null | undefined,
  isPricingActive: boolean,
) {
  // With pricing active, 'plus' loses only the advance booking inputs and 'starter' loses all
  // three accesses; 'vip', null or an unlisted type matches no list and keeps everything.
  const isOutside = (...plans: string[]) =>
    !isPricingActive || !plans.some((plan) => plan === commercialType);
  return {
    canUseEHR: isOutside(PROMO, STARTER),
    canUseVideoSession: isOutside(PROMO, STARTER),
    canViewAdvanceBookingInputs: isOutside(PROMO, STARTER, PLUS),
  };
}
