/*
 * Checks the warning and the tracked state side by side, because the two are worked out
 * separately: a schedule can have a warning and still count as online.
 */
import { getTrackedState, getWarning } from './state';

/**
 * A schedule without a warning; the rows override the fields they are about.
 */
const fine = {
  isVirtual: false,
  active: true,
  canActivate: true,
  isSubscriptionActive: true,
  showCanActivateContactSupportMessage: false,
};

test.each([
  [{}, false, undefined, 'no_working_periods'],
  [{}, true, undefined, 'online'],
  [{ active: false }, true, undefined, 'offline'],
  [{ isVirtual: true, canActivate: false }, false, 'use_computer', 'no_working_periods'],
  [{ canActivate: false }, false, 'add_working_hours', 'no_working_periods'],
  [{ canActivate: false }, true, 'contact_agent_header', 'online'],
  [{ isSubscriptionActive: false }, true, 'contact_agent_descr', 'payment_errors'],
  [{ showCanActivateContactSupportMessage: true }, true, 'contact_agent_descr', 'online'],
])('%j, with hours: %s, warns of %s and counts as %s', (state, hasHours, text, tracked) => {
  const schedule = { ...fine, ...state };
  const warning = getWarning(schedule, hasHours);
  // Compares the key's ending after 'banner_', taking the header where there is no text.
  expect((warning?.text ?? warning?.header)?.split('banner_')[1]).toBe(text);
  expect(getTrackedState(schedule, hasHours)).toBe(tracked);
});
