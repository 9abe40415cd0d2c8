/*
 * Runs the logger as a shipped build does and checks what arrives at the mocked error tracker and
 * on the toast channel. The order of setup matters: `__DEV__` is switched off first, and only then
 * is the logger loaded.
 */
import { errorTracker } from '@/platform/errorTracker';

import { setIsAccessTokenExpired } from '../session/expiredFlag';
import { onToast, type ToastRecord } from '../toastChannel';

jest.mock('@/platform/errorTracker', () => ({
  errorTracker: { start: jest.fn(() => true), notify: jest.fn(), leaveBreadcrumb: jest.fn() },
}));

const reports = () => jest.mocked(errorTracker.notify).mock.calls.map(([error]) => error.message);
/**
 * A zero timeout runs after the promise callbacks already queued, which gives the reports time to
 * arrive at the tracker.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

let logger: typeof import('.');

beforeAll(() => {
  // Only shipped builds report, and whether this is one is fixed when the module loads.
  Object.assign(globalThis, { __DEV__: false });
  // A static import would be evaluated before `beforeAll` and would see the flag still on; the
  // type-only reference above loads nothing.
  logger = require('.');
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});

afterAll(() => Object.assign(globalThis, { __DEV__: true }));

test('what is caught is reported, unless the network or an expired session explains it', async () => {
  const report = (errorFromExceptionValue: unknown, errorMessageOrigin?: string) =>
    logger.logErrorFromException({ errorFromExceptionValue, errorMessageOrigin });
  report(new Error('lost'), 'SETUP_ERROR');
  // `undefined` carries no message, so the default text follows the origin.
  report(undefined, 'SETUP_ERROR');
  report(new Error('lost'));
  report(new Error('Network error: Network request failed'));
  setIsAccessTokenExpired(true);
  report(new Error('held back'));
  // The flag is shared module state, and left on it would hold back whatever later calls catch.
  setIsAccessTokenExpired(false);
  logger.warn({ message: 'Perdido', trackingErrorMessage: 'Lost', track: true });
  await settle();

  expect(reports()).toEqual([
    'SETUP_ERROR: lost',
    'SETUP_ERROR: Error Message not defined',
    'lost',
    'Lost',
  ]);
  // Four reports went out, but the tracker is started a single time.
  expect(errorTracker.start).toHaveBeenCalledTimes(1);
  const { onError } = jest.mocked(errorTracker.start).mock.calls[0]?.[0] ?? {};
  const originalError = new Error('Command received no ack. [code]');
  // The same error is turned down when it was unhandled and let through when it was handled.
  expect(onError?.({ unhandled: true, originalError })).toBe(false);
  expect(onError?.({ unhandled: false, originalError })).toBe(true);
});

test('a toast stays for ten seconds unless the call says otherwise', () => {
  const toasts: ToastRecord[] = [];
  const stop = onToast((toast) => toasts.push(toast));
  logger.showToast({ message: 'a' });
  logger.showToast({ message: 'b', type: 'success', duration: 300, position: 'top' });
  logger.error({ message: 'Network error: c', asToast: true });
  stop();
  expect(toasts).toEqual([
    { message: 'a', type: 'info', duration: 10000, placement: 'bottom', actionText: 'Close' },
    { message: 'b', type: 'success', duration: 300, placement: 'top', actionText: 'Close' },
    { message: 'c', type: 'danger', duration: 10000, placement: 'bottom', actionText: 'Close' },
  ]);
});
