/*
 * Writes the medical records: the fields an episode can have, the episodes themselves and the
 * state of their recordings. `fill` copies the chosen sample values into the list of fields,
 * `episode` adds the defaults, and both serve the hand-written episodes as well as the long
 * history of patient 1001. Links to visits go by id and have to match what `visits.ts` makes.
 */
import { addDays, at, dayOf } from '../time';
import type { CustomField, Episode, Recording } from '../types';
import { pastVisits } from './visits';

/**
 * The sequence comes from the id, 6101 being 1, so ids must go on from 6100 in the order wanted.
 */
const field = (id: number, label: string, type: number, state = 1): CustomField => ({
  id,
  label,
  type,
  state,
  sequenceNumber: id - 6100,
});

export const episodeFields: CustomField[] = [
  field(6101, 'Reason for the visit', 1),
  field(6102, 'Anamnesis', 2),
  field(6103, 'Diagnosis', 3),
  field(6104, 'Examination', 4),
  field(6105, 'Treatment', 2),
  field(6106, 'Documents', 5, 3),
  field(6107, 'Private note', 6),
  field(6108, 'AI note', 7),
];

/**
 * The shape depends on the field: 6103 and 6104 hold JSON as a string, 6106 a real array, the
 * others text or HTML.
 */
const values: Record<number, unknown> = {
  6101: 'Shortness of breath',
  6102: '<p>For three weeks, only on the <strong>stairs</strong>. No chest pain &amp; no fever.</p><ul><li>Sleeps with two pillows</li><li>Ankles swollen in the evening</li></ul>',
  6103: JSON.stringify({ codes: ['I50.9', 'I10'], value: '<p>Heart failure, early stage</p>' }),
  6104: JSON.stringify({
    exams: [
      { code: 'Blood pressure', amount: '150/90', description: '<p>Sitting, right arm</p>' },
      { code: 'Electrocardiogram', amount: 1, description: '<p>Sinus rhythm, 72 a minute</p>' },
    ],
  }),
  6105: '<p>Bisoprolol 2.5 mg, once a day.</p>',
  6106: [
    { label: 'Consent', value: '<p>Signed on paper.</p>' },
    { label: 'Referral', value: '<p>Echocardiogram at the clinic.</p>' },
  ],
  6107: '<p>Her daughter comes along.</p>',
  6108: '',
};

/**
 * Without ids all fields are filled; with some, the others stay in the list but have no `value`.
 * `fill(6107)` thus still gives eight fields, one of them filled.
 */
const fill = (...ids: number[]) =>
  episodeFields.map((each) =>
    !ids.length || ids.includes(each.id) ? { ...each, value: values[each.id] } : each,
  );

/** In the order of their visits, each recording in another state. */
const recordingStates = ['Analyzed', undefined, 'Failed', 'Transcribing'];

const aiNotes =
  '<p><strong>Anamnesis</strong></p><p>Better since the new medication.</p><p><strong>Plan</strong></p><p>Control in three months.</p>';

/**
 * May exceed `pastVisits.count`: the episodes beyond it have no visit, and their `eventId` is
 * null.
 */
const HISTORY = 33;

/** The first ones belong to visits of `visits.ts`; behind them lies a long history. */
export function recordsAround(now: string) {
  const today = dayOf(now);
  // By default an episode is from today at 09:20, finished, with every field filled and no visit.
  const episode = (id: number, patientId: number, own: Partial<Episode>): Episode => ({
    id,
    patientId,
    doctorId: 101,
    eventId: null,
    date: at(today, '09:20'),
    isDraft: false,
    lastSavedDraft: null,
    customFields: fill(),
    serviceIds: [21],
    iaPrivateNotes: [],
    ...own,
  });
  const written = { id: 6201, notes: aiNotes, status: 'Analyzed', suspectedIncomplete: false };
  const lastVisit = addDays(at(today, '08:45'), -14);
  // The ids of the history start at `firstEpisode`, which must keep clear of 6001 to 6005, since
  // `byId` would let one replace the other. Every third episode, from the first on, has anamnesis
  // and diagnosis in place of the treatment.
  const episodes = [
    episode(6001, 1001, { eventId: 5001, iaPrivateNotes: [written] }),
    episode(6002, 1001, { eventId: 5018, date: lastVisit, customFields: fill(6101, 6105) }),
    episode(6003, 1002, { eventId: 5002, isDraft: true, customFields: fill(6107) }),
    episode(6004, 1004, { eventId: 5003, isDraft: true, customFields: fill(6107) }),
    // Another doctor's: to be read, not changed.
    episode(6005, 1001, { doctorId: 102, date: addDays(now, -90), customFields: fill(6102) }),
    ...Array.from({ length: HISTORY }, (_, index) =>
      episode(pastVisits.firstEpisode + index, 1001, {
        eventId: index < pastVisits.count ? pastVisits.firstId + index : null,
        date: addDays(at(today, '10:15'), -pastVisits.daysAgo(index)),
        customFields: index % 3 ? fill(6101, 6105) : fill(6101, 6102, 6103),
      }),
    ),
  ];
  // The position gives the episode: 6001, 6003 and 6004 get a recording, while the undefined
  // second state leaves 6002 without one. Removing that gap would shift the later states.
  const recordings: [number, Recording][] = recordingStates.flatMap((status, index) =>
    status ? [[6001 + index, { status, endedAt: null }]] : [],
  );
  return { episodes, recordings: Object.fromEntries(recordings) };
}
