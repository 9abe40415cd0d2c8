/** The programme through which doctors invite colleagues. */
export interface Referral {
  isGranted: boolean;
  discountPrice: number;
  currency: string;
  /** "none", "discount", "nextPeriodFlatPrice" or "nextPeriodRateDiscount". */
  benefit: { value: number; type: string } | null;
  /** After its creation a link appears at this many reads of the customer. */
  readsUntilLink: number;
  /** By customer; the link is there once no reads are left. */
  links: Record<string, { readsLeft: number }>;
}
