/*
 * Handles the buttons on the closing pages; each press is reported before the app moves on.
 */
import { trackEvent } from '@/analytics';
import { linkingUrl } from '@/core/links';
import { getLocalCountry } from '@/core/markets';
import { popScreen } from '@/navigation';

export function finishReview() {
  trackEvent('yearWrap', 'finish');
  popScreen();
}

/** Not every market has a page of plans. */
export function openUpgradePlans() {
  const { upgradeUrl } = getLocalCountry().env.production;
  // Without a link, the press isn't reported either.
  if (!upgradeUrl) return;
  trackEvent('yearWrap', 'goToPlans');
  linkingUrl(upgradeUrl);
}
