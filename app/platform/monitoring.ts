import type { Monitoring } from './monitoring.types';

type Datadog = typeof import('@datadog/mobile-react-native');
let datadog: Datadog | undefined;

/**
 * A doctor's presses and errors tell more than the service may know: a label or a place on the screen can
 * be a patient's name or a digit of the PIN, and a message a server's words. The error tracker has those
 * that are safe.
 */
const withoutContent: Partial<Datadog['RumConfiguration']['prototype']> = {
  useAccessibilityLabel: false,
  actionEventMapper: (event) => ({ ...event, actionContext: undefined }),
  errorEventMapper: (event) =>
    event.source === 'CONSOLE'
      ? null
      : { ...event, message: 'Error', stacktrace: framesOf(event.stacktrace), context: {} },
};

/** A stack begins with the error's message. */
const framesOf = (stack: string) =>
  stack
    .split('\n')
    .filter((line) => /^\s+at /.test(line))
    .join('\n');

const ignoreFailure = () => undefined;

export const monitoring: Monitoring = {
  async initialise(options) {
    const service: Datadog = require('@datadog/mobile-react-native');
    const { CoreConfiguration, DdSdkReactNative, TrackingConsent } = service;
    await DdSdkReactNative.initialize(
      new CoreConfiguration(
        options.clientToken,
        options.environment,
        options.trackingConsent ? TrackingConsent.GRANTED : TrackingConsent.NOT_GRANTED,
        {
          site: options.site,
          rumConfiguration: {
            ...withoutContent,
            applicationId: options.applicationId,
            trackInteractions: options.trackInteractions,
            trackErrors: options.trackErrors,
            nativeCrashReportEnabled: options.nativeCrashReportEnabled,
            sessionSampleRate: options.sessionSamplingRate,
          },
        },
      ),
    );
    datadog = service;
  },
  startView(key, name, attributes = {}, time = Date.now()) {
    datadog?.DdRum.startView(key, name, attributes, time).catch(ignoreFailure);
  },
  stopView(key, attributes = {}, time = Date.now()) {
    datadog?.DdRum.stopView(key, attributes, time).catch(ignoreFailure);
  },
};
