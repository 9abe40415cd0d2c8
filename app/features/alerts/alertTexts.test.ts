/*
 * Checks the HTML that alertTexts makes from given params, in a table of cases run against the
 * real translations.
 */
import { setupLocale } from '@/core/localisation';

import { type AlertType, alertTexts } from './alertTexts';

beforeAll(setupLocale);

/**
 * The name carries markup and an ampersand on purpose, to show that both come out escaped. The
 * times have no offset.
 */
const visit = {
  patientName: 'Ana <b>O’Neil</b> & Co',
  eventStartDateTime: '2026-12-24T10:00:00',
  eventEndDateTime: '2026-12-24T10:30:00',
};

test.each<[string, AlertType, object, RegExp]>([
  ['names stay texts', 'new-event-alert', visit, /Ana &lt;b&gt;O’Neil&lt;\/b&gt; &amp; Co/],
  ['hours as the server tells them', 'new-event-alert', visit, /10:00-10:30/],
  [
    'who of the practice booked',
    'new-event-alert',
    { ...visit, createdByUserName: 'Eva' },
    /^<strong>Eva/,
  ],
  [
    'a patient who cancelled',
    'cancel-event-alert',
    { ...visit, eventStatus: 2, cancelledByUserName: 'Eva' },
    /^<strong>Ana/,
  ],
  [
    'a doctor who cancelled',
    'cancel-event-alert',
    { ...visit, eventStatus: 1, doctorName: 'Eva' },
    /Eva/,
  ],
  ['nothing known', 'reminder-alert', {}, /^(?!.*undefined)/],
])('%s', (_, type, params, text) => {
  // The last row's pattern fails if "undefined" turns up in the text.
  expect(alertTexts[type](params)).toMatch(text);
});
