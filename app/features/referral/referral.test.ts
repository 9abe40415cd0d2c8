/*
 * Checks how a benefit is written, which sentence invites, and how the link is marked as sent from
 * this app. The functions under test are called directly, with the locale passed in where numbers
 * are formatted.
 */
import { getInvitationText, getLocalizedBenefit } from './benefits';
import { markAsOurs } from './referralLink';

// Covers the sign, which is dropped (-20 gives 20%), the two decimals that only fractions get
// (12.5 gives 12.50%), and dollars where no currency is named. Unknown types, unusable currencies
// and zero give the empty text.
it.each([
  [{ type: 'discount', value: 50, currency: 'USD' }, 'en-US', '$50'],
  [{ type: 'discount', value: 49.9, currency: 'EUR' }, 'en-US', '€49.90'],
  [{ type: 'nextPeriodFlatPrice', value: 50, currency: 'EUR' }, 'de-DE', '50 €'],
  [{ type: 'nextPeriodRateDiscount', value: -20 }, 'en-US', '20%'],
  [{ type: 'nextPeriodRateDiscount', value: 12.5 }, 'en-US', '12.50%'],
  [{ type: 'discount', value: 5 }, 'en-US', '$5'],
  [{ type: 'discount', value: 5, currency: 'no currency' }, 'en-US', ''],
  [{ type: 'discount', value: 0, currency: 'EUR' }, 'en-US', ''],
  [{ type: 'none', value: 5 }, 'en-US', ''],
  [{ type: 'of tomorrow', value: 5 }, 'en-US', ''],
])('writes the benefit %j in %s as "%s"', (benefit, locale, text) => {
  expect(getLocalizedBenefit(benefit, locale)).toBe(text);
});

// Compared with the sentence for an empty benefit, so the test holds whatever the wording is.
it.each([
  { type: 'of tomorrow', value: 5 },
  { type: 'discount', value: 0, currency: 'EUR' },
  { type: 'discount', value: 5, currency: 'no currency' },
])('invites without a benefit that it cannot name: %j', (benefit) => {
  expect(getInvitationText(benefit)).toBe(getInvitationText({}));
});

// The mark has to stand before the fragment, and it replaces an existing source in its place
// without touching the neighbours.
it.each([
  ['https://join.test/i/abc', 'https://join.test/i/abc?source=mobile-saas'],
  ['https://join.test/i#top', 'https://join.test/i?source=mobile-saas#top'],
  ['https://join.test/?a=1&source=x&b=2', 'https://join.test/?a=1&source=mobile-saas&b=2'],
])('marks %s as sent from this app', (link, marked) => {
  expect(markAsOurs(link)).toBe(marked);
});

// Without http or https in front, the address doesn't match the pattern.
it('refuses what is no link', () => {
  expect(() => markAsOurs('join.test/i')).toThrow();
});
