import type { Monitoring } from './monitoring.types';

type Datadog = typeof import('@datadog/mobile-react-native');
let datadog: Datadog | undefined;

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
