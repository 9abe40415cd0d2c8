import type { ErrorTracker, Metadata } from './errorTracker.types';

const held: Record<string, Metadata> = {};

/** Shows in the browser's console, at its most talkative level, what phones would report. */
export const errorTracker: ErrorTracker = {
  start({ metadata }) {
    Object.assign(held, metadata);
    return true;
  },
  setUser(id) {
    held.user = { id };
  },
  addMetadata(section, values) {
    held[section] = { ...held[section], ...values };
  },
  clearMetadata(section) {
    delete held[section];
  },
  leaveBreadcrumb: (text, metadata) => console.debug('Breadcrumb', text, metadata),
  notify: (error, metadata) => console.debug('Report', error, { ...held, ...metadata }),
};
