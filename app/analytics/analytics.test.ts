/*
 * Checks which calls arrive at a mocked analytics service when events are reported through the
 * public functions. Those functions only queue their work, so `sentAfter` adds a marker event
 * behind the reports and waits until it arrives. What was recorded before the marker is the
 * complete result, in order.
 */
import { waitFor } from '@testing-library/react-native';

import { trackCustomEvent, trackEvent, trackOpenScreen } from '.';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockSent: unknown[][] = [];
jest.mock('@/platform/analyticsService', () => ({
  analyticsService: {
    logEvent: (...event: unknown[]) => mockSent.push(event),
    logScreenView: (view: unknown) => mockSent.push(['screen', view]),
  },
}));

async function sentAfter(report: () => void) {
  // The array is emptied, not replaced, because the mock's functions keep writing to this one.
  mockSent.length = 0;
  report();
  trackCustomEvent({ category: 'last', action: 'one' });
  await waitFor(() => expect(mockSent.at(-1)?.[0]).toBe('LAST__one'));
  return mockSent.slice(0, -1);
}

test('events reach the service in order, under the names it accepts', async () => {
  const sent = await sentAfter(() => {
    trackEvent('patients', 'clickNewPatient');
    trackEvent('dappAIAssistant', 'aiAssistantFromEpisode');
    trackEvent('files', 'deleteFile');
    trackEvent('ehrEpisodes', 'readEpisode'); // meant for another tool
    trackEvent('calendar', 'changeView'); // meant for none
    trackCustomEvent({ category: 'Appointment form', action: 'Search-Patient', label: '' });
    trackCustomEvent({ category: 'error', action: 'shown' });
    trackEvent('paymentsArea', 'accessOverview');
    trackEvent('bookingRulesQuestions', 'answersShown' as 'answersAnswersShown'); // not in the plan
    trackOpenScreen({ screenId: 'VOICEMAIL' });
    trackCustomEvent({ category: '1stEHRVisit2Days', action: 'x' });
  });

  // Eleven reports give nine calls: three are dropped, and the voicemail screen counts twice, as a
  // view and as an event. Names end at 40 characters, which cuts the second one short, and the
  // reserved word "error" gets "_own".
  expect(sent.map(([name]) => name)).toEqual([
    'PATIENTS__click_new_patient',
    'DAPP_AI_ASSISTANT__ai_assistant_from_epi',
    'FILES__delete_file',
    'APPOINTMENT_FORM__search_patient',
    'ERROR_OWN__shown',
    'PAYMENTS_AREA__access_overview',
    'screen',
    'DAPP_VOICEMAIL__open',
    '1ST_EHR_VISIT_2_DAYS__x',
  ]);
});

test('values are sent flat, and a property may take the place of a parameter', async () => {
  const [event] = await sentAfter(() =>
    trackEvent('opinions', 'opinionFilters', {
      label: 'From calendar (lightbox)',
      properties: { address_id: [3, 4], visitId: null, episodeId: undefined, action: 'own' },
    }),
  );
  // Each character that is neither a letter nor a digit becomes one underscore, so " (" turns into
  // two. The label keeps its capitals, unlike the action.
  expect(event).toEqual([
    'OPINIONS__opinion_filters',
    {
      category: 'OPINIONS',
      action: 'own',
      mobile: true,
      label: 'From_calendar__lightbox_',
      address_id: '[3,4]',
      visitId: 'null',
    },
  ]);
});
