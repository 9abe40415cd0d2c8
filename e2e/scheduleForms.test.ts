/*
 * Describes the forms of a schedule as data and hands them to seeForms. An entry holds the page to
 * open, the test ids that lead to the form, the names of its field and save button, mostly a
 * change to make, and the request that belongs to saving. The backend gets one exception before
 * each test, which the entry for other hours of a date builds on.
 */
import { backend } from './support/backend';
import { seeForms } from './support/forms';

const SCHEDULE_PAGE = '/go-to-path?route=scheduleAddressDetailsScreen&scheduleId=11';
const ONLINE_SCHEDULE_PAGE = '/go-to-path?route=scheduleAddressDetailsScreen&scheduleId=12';
/**
 * Holds the same schedule id, 12, as ONLINE_SCHEDULE_PAGE: the two have to change together.
 */
const CHANNELS = '/api/VideoConsultation/schedule/12/CommunicationSettings';
const SCHEDULE_FORM = { field: 'form', save: 'save' };
const EXCEPTION = { id: 1, scheduleId: 11, date: '2026-05-08', start: '09:00', end: '10:00' };

// The date of this record returns in the `way` and in the request path of 'other hours of a date',
// so all three must agree.
beforeEach(() => backend.change({ exceptions: { 1: { ...EXCEPTION, services: [] } } }));

seeForms({
  'the hours of a week': {
    path: SCHEDULE_PAGE,
    steps: ['edit-week'],
    ...SCHEDULE_FORM,
    // The week has such a button for more than one day, and Playwright refuses to click when
    // several elements match.
    change: (page) => page.getByTestId('add-period').first().click(),
    request: { method: 'PUT', path: '/api/v2/schedules/11/workperiods' },
  },
  'the hours of one date': {
    path: SCHEDULE_PAGE,
    steps: ['add-exception'],
    ...SCHEDULE_FORM,
    change: (page) => page.getByTestId('add-period').click(),
    request: { method: 'POST', path: '/api/v2/schedules/11/exceptions' },
  },
  'other hours of a date': {
    path: SCHEDULE_PAGE,
    way: ['exception-2026-05-08'],
    steps: ['edit-exception'],
    ...SCHEDULE_FORM,
    change: (page) => page.getByTestId('add-period').click(),
    request: { method: 'PUT', path: '/api/v2/schedules/11/exceptions/2026-05-08' },
  },
  "a calendar's colour": {
    path: SCHEDULE_PAGE,
    steps: ['edit-address'],
    field: 'schedule-edit-form',
    save: 'save',
    // The colour that is picked decides the last part of the request path: Orange goes with 3.
    async change(page) {
      await page.getByTestId('schedule-colour').click();
      await page.getByText('Orange').click();
    },
    request: { method: 'PATCH', path: '/api/schedules/11/color/3' },
  },
  'consultations by phone': {
    path: ONLINE_SCHEDULE_PAGE,
    steps: ['PHONE_CONSULTATION_CHANNEL'],
    field: 'instructions',
    save: 'save',
    request: { method: 'PUT', path: CHANNELS },
  },
  'consultations by video': {
    path: ONLINE_SCHEDULE_PAGE,
    steps: ['VIDEO_CONSULTATION_CHANNEL'],
    ...SCHEDULE_FORM,
    change: (page) => page.getByText('Other video call app').click(),
    request: { method: 'PUT', path: CHANNELS },
  },
  'consultations by chat': {
    path: ONLINE_SCHEDULE_PAGE,
    steps: ['CHAT_CONSULTATION_CHANNEL'],
    ...SCHEDULE_FORM,
    change: (page) => page.getByRole('switch').click(),
    request: { method: 'PUT', path: CHANNELS },
  },
});
