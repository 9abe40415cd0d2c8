/*
 * Reports errors to Bugsnag, which is loaded by the first call that needs it. `start` comes first
 * and sets up the client that the other methods use; with an empty key it loads nothing and
 * returns false. Addresses lose their query before they are noted, and messages are reworded
 * before the caller decides whether a report goes out.
 */
import type { ErrorTracker } from './errorTracker.types';
import { withoutQuery } from './http';

/** The service's code is only read once the tracker starts. */
const bugsnag = () => (require('@bugsnag/expo') as typeof import('@bugsnag/expo')).default;

export const errorTracker: ErrorTracker = {
  start({ apiKey, codeBundleId, metadata, onError, describe }) {
    if (!apiKey) return false;
    bugsnag().start({
      apiKey,
      metadata,
      ...(codeBundleId && { codeBundleId }),
      // No "log": the console also has what a server has said.
      enabledBreadcrumbTypes: [
        'navigation',
        'request',
        'process',
        'user',
        'state',
        'error',
        'manual',
      ],
      // The service notes every request by itself.
      onBreadcrumb({ metadata }) {
        if (typeof metadata.url === 'string') metadata.url = withoutQuery(metadata.url);
      },
      onError({ unhandled, originalError, errors }) {
        // Bugsnag lists an error before its causes, so `thrown` moves down the `cause` chain in
        // step: the second entry is described from `originalError.cause`.
        let thrown = originalError;
        for (const error of errors) {
          error.errorMessage = describe(thrown);
          thrown = thrown?.cause;
        }
        return onError({ unhandled, originalError });
      },
    });
    return true;
  },
  setUser: (id) => bugsnag().setUser(id),
  addMetadata: (section, values) => bugsnag().addMetadata(section, values),
  clearMetadata: (section) => bugsnag().clearMetadata(section),
  leaveBreadcrumb: (text, metadata) => bugsnag().leaveBreadcrumb(text, metadata),
  notify(error, metadata) {
    bugsnag().notify(error, (event) => {
      // Added to this one report, unlike `addMetadata` above, which holds for later ones too.
      for (const [section, values] of Object.entries(metadata)) event.addMetadata(section, values);
    });
  },
};
