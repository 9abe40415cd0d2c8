/*
 * Checks what leaves the phone when things go wrong. The error tracking, monitoring, store and
 * chat code run as they are; only their outermost senders are replaced, and these gather their
 * input as text in `mockSent`, while console output goes to `log`. The test sets off a route
 * change, two refused saves, a chat failure, an uncaught error and two key presses, then searches
 * the gathered text. The modules under test are required inside functions, because the flag and
 * native modules set in `beforeAll` must be in place before they load.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { NativeModules } from 'react-native';

/** What the outside services were given, as it would leave the phone. */
const mockSent: string[] = [];
/**
 * As JSON text, a name is found however deep it sits in a report. Jest lets a hoisted mock factory
 * use outside variables only if their names begin with "mock".
 */
const mockRecord = (service: string, content: unknown) =>
  void mockSent.push(`${service} ${JSON.stringify(content)}`);

/** What whoever connects the phone to a computer can read. */
const log: string[] = [];

jest.mock('@bugsnag/delivery-expo', () => () => ({
  sendEvent: (report: unknown) => mockRecord('report', report),
  sendSession: () => undefined,
}));
jest.mock('@bugsnag/plugin-expo-connectivity-breadcrumbs', () => ({ load: () => undefined }));
jest.mock('@/platform/analyticsService', () => ({
  analyticsService: { logEvent: (...event: unknown[]) => mockRecord('analytics', event) },
}));

const NAME = 'Carmen Gómez';
const patient = { id: 1001, name: NAME, self: {} };
// A patient that refers to itself makes a plain `JSON.stringify` throw, so code that serialises
// the screen's parameters whole fails here.
patient.self = patient;
const mockScreen = { name: 'patientDetails', params: { patient, patientId: 1001, search: NAME } };
jest.mock('@/navigation', () => ({
  getCurrentScene: () => mockScreen,
  resetScreen: () => undefined,
}));

/**
 * Stands in for the native monitoring modules: whatever method is called on it records its own
 * name and arguments. `then` must be undefined, or awaiting the module would take it for a
 * promise.
 */
const monitoringModule = new Proxy(
  {},
  {
    get: (_, call) =>
      call === 'then'
        ? undefined
        : async (...values: unknown[]) => mockRecord('monitoring', [call, ...values]),
  },
);

const settle = () => new Promise((resolve) => setTimeout(resolve, 50));

beforeAll(() => {
  // Only shipped builds report, and whether this is one is fixed when the modules load.
  Object.assign(globalThis, { __DEV__: false });
  Object.assign(NativeModules, { DdSdk: monitoringModule, DdRum: monitoringModule });
  // Set before the services start, so that the error handed to the global handler later does not
  // end in React Native's own handler.
  ErrorUtils.setGlobalHandler(() => undefined);
  for (const level of ['debug', 'log', 'warn', 'error'] as const) {
    jest.spyOn(console, level).mockImplementation((...words) => void log.push(words.join(' ')));
  }
});
afterAll(() => Object.assign(globalThis, { __DEV__: true }));

/** The services themselves run; only what they would send ends here. */
async function startServices() {
  const { settings } = require('@/platform/settings') as typeof import('@/platform/settings');
  const dataDog = { clientToken: 'token', applicationId: 'app' };
  Object.assign(settings, { bugsnagApiKey: 'a'.repeat(32), dataDog });
  const errorTracking = require('@/core/errorTracking') as typeof import('@/core/errorTracking');
  const monitoring = require('@/core/monitoring') as typeof import('@/core/monitoring');
  await errorTracking.initBugsnag();
  await monitoring.initDataDog({ isEnabled: true, trackInteractions: true, trackErrors: true });
}

async function saveAndBeRefused() {
  const { startStore } =
    require('@/store/testing/startStore') as typeof import('@/store/testing/startStore');
  const { CREATE_BLOCK_BACKGROUND } =
    require('@/features/calendar/requests/blocks') as typeof import('@/features/calendar/requests/blocks');
  const store = await startStore();
  // Sets the server's next answer, then saves. A failure is returned as a value instead of thrown,
  // so the caller can pass it on.
  const save = async (answer: object) => {
    const body = { message: `${NAME} already has a visit` };
    await store.control('answers', { path: '/api/blocks', body, ...answer });
    // The 17 does not belong to the input's type, hence the cast; the test later expects the
    // report to give it as "number".
    const input = { comments: NAME, gender: 17 } as never;
    const saving = store.client.mutate({ mutation: CREATE_BLOCK_BACKGROUND, variables: { input } });
    return saving.then(String, (failure: Error) => failure);
  };
  // Only the 409's failure is returned. The 401's result is dropped: what it causes shows only in
  // the gathered text.
  const refusal = await save({ status: 409 });
  const headers = { 'x-authenticate-error': 'user-not-found' };
  await save({ status: 401, headers });
  await store.stop();
  return refusal;
}

/** The chat tells the tracker each failure of its session. */
async function failToChat(refusal: unknown) {
  const { QvChat } =
    require('@/features/chat/conversation/session/QvChat') as typeof import('@/features/chat/conversation/session/QvChat');
  const chat = new QvChat({} as never, {} as never);
  // The session's start is made to fail with the refused save, so the patient's name sits inside
  // the chat's error as well.
  const failure = await chat.begin(() => Promise.reject(refusal)).catch((thrown) => thrown);
  const { warn } = require('@/core/logger') as typeof import('@/core/logger');
  warn({ message: 'CHAT_ERROR', track: true, data: { errors: [failure, refusal] } });
}

async function pressDigits(...digits: string[]) {
  const { Digit } = require('@/auth/lock/pad/Digit') as typeof import('@/auth/lock/pad/Digit');
  for (const digit of digits) {
    render(<Digit digit={digit} onPress={() => undefined} isDisabled={false} />);
    const key = screen.getByTestId(`pin-digit-${digit}`);
    // The event carries the pressed element's fiber, as a real touch does, and a position that
    // differs by digit: a report holding either the digit or the position would tell 3 from 7.
    const _targetInst = (key as unknown as { _fiber: object })._fiber;
    fireEvent.press(key, { _targetInst, nativeEvent: { target: 1, pageX: Number(digit) } });
    await settle();
  }
}

test("no patient's name, text or PIN leaves the app but to the practice's own server", async () => {
  await startServices();
  const { onRouterStateChange } = require('./breadcrumb') as typeof import('./breadcrumb');
  onRouterStateChange();

  const refusal = await saveAndBeRefused();
  // Proves that the name is in the error to begin with; without this the searches below could pass
  // on an error that never held it.
  expect(String(refusal)).toContain(NAME);
  const { logErrorFromException } = require('@/core/logger') as typeof import('@/core/logger');
  logErrorFromException({ errorFromExceptionValue: refusal, errorMessageOrigin: 'SAVE_ERROR' });
  await failToChat(refusal);
  // Has to come before the next line, which itself writes the refusal to the console.
  expect(log.join('\n')).not.toContain(NAME);
  console.error(refusal);
  ErrorUtils.getGlobalHandler()(refusal, false);

  await pressDigits('3', '7');

  const sent = mockSent.join('\n');
  // Each path must have sent something, or finding no name would prove nothing. `"patientId` has
  // no closing quote because the parameters are JSON within JSON, where a backslash stands before
  // that quote.
  for (const part of [
    'SAVE_ERROR',
    'CHAT_ERROR',
    'patientDetails',
    '"patientId',
    'logout_user',
    '"addError"',
  ]) {
    expect(sent).toContain(part);
  }
  expect(sent).not.toMatch(/Carmen|Gómez/);
  expect(sent).toMatch(/gender\W+number/);
  const presses = mockSent.filter((text) => text.includes('"addAction"'));
  // The 13-digit time is the one difference allowed between the two presses. `first` must be
  // defined, since two missing presses would be equal too.
  const [first, second] = presses.map((text) => text.replace(/\d{13}/, 'time'));
  expect(first).toBeDefined();
  expect(second).toBe(first);
}, 60_000);
