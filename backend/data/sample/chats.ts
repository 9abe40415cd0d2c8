/*
 * Turns a table of conversations into chats by patient, with times counted back from `now`. The
 * table and the files it attaches are loaded once, with the module; `chatsAround` then gives each
 * line its id and its time. A line may bring a fourth part, a card or a file, whose fields are
 * laid over the plain message.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { addMinutes } from '../time';
import type { Chat, ChatMessage } from '../types';

/**
 * Reads at once, while the module loads, so a missing file stops the import and not a later call.
 */
const read = (name: string) => readFileSync(join(__dirname, 'files', name)).toString('base64');

/**
 * Wrapped in `file`, so that it can stand as the fourth part of a line and be spread into the
 * message.
 */
const file = (name: string, type: string, source: string) => ({
  file: { name, type, content: read(source) },
});

/** A card, which the platform posts in the practice's name. */
const card = (customType: string, data: object = {}) => ({
  customType,
  data: JSON.stringify(data),
});

/** Who wrote what, how many minutes ago. */
type Line = [number, ChatMessage['sender'], string, Partial<ChatMessage>?];

/**
 * In minutes, like the first number of a line. `5 * DAY - 20` is 7180 minutes ago, twenty minutes
 * after the line at `5 * DAY`.
 */
const HOUR = 60;
const DAY = 24 * HOUR;

/** Patient, how many of the last messages are unread, and the messages. */
const conversations: [number, number, Line[]][] = [
  [
    1003,
    2,
    [
      [110, 'practice', 'Your next visit is by video. You will get the link ten minutes before.'],
      [100, 'patient', 'Thank you, doctor.'],
      [90, 'patient', 'Should I take my blood pressure before we talk?'],
    ],
  ],
  [1010, 1, [[180, 'patient', 'May I come half an hour later today?']]],
  [
    1001,
    0,
    [
      [
        6 * DAY,
        'platform',
        'Hello! Your visit has been booked.',
        card('CREATED_BOOKING', { event_id: 5001 }),
      ],
      [
        5 * DAY,
        'platform',
        'Please confirm that you are coming:',
        card('CONFIRM_ATTENDANCE', { event_id: 5001 }),
      ],
      [5 * DAY - 20, 'patient', 'Yes, I will be there.'],
      [
        4 * DAY,
        'platform',
        'Please read these documents before your visit:',
        card('BOOKING_SERVICE_FILES', {
          booking_service_files: [
            { file_url: 'https://example.com/preparation.pdf', file_name: 'Preparation.pdf' },
            { file_url: 'https://example.com/consent.pdf', file_name: 'Consent.pdf' },
          ],
        }),
      ],
      [
        3 * DAY,
        'patient',
        'Medical report\n\nReason:\nI need it for my insurance.\n\nBy when:\nNext Friday',
        card('MAKE_REQUEST'),
      ],
      [3 * DAY - 30, 'patient', 'Bisoprolol 5 mg, 2 boxes', card('PRESCRIPTION_REQUEST')],
      [2 * DAY, 'patient', '', file('chest-x-ray.jpg', 'image/jpeg', 'chest-x-ray.jpg')],
      [2 * DAY - 5, 'patient', '', file('Blood test.pdf', 'application/pdf', 'blood-test.pdf')],
      [DAY, 'practice', 'I have seen it, everything is fine.'],
      [
        DAY - 5,
        'platform',
        'I recommend that you visit this specialist:',
        card('REFERRAL_DOCTOR_KELVORA', { referral_token: 'doctor-104' }),
      ],
      [
        DAY - 6,
        'platform',
        'I recommend that you visit this specialist:',
        card('REFERRAL_DOCTOR_TYPED_MANUALLY', { referral_token: 'external-1' }),
      ],
      [
        DAY - 7,
        'platform',
        'I recommend that you see a specialist:',
        card('REFERRAL_SPECIALITY', { referral_token: 'speciality-dermatologist' }),
      ],
      [
        5 * HOUR,
        'platform',
        'Next time, you can book your visit online here:',
        card('REQUEST_BOOKING', { action_url: 'https://example.com/book/101' }),
      ],
    ],
  ],
  // Writes to a colleague, and has had no visit yet.
  [
    1402,
    1,
    [
      [60, 'patient', 'Hello, a mole on my shoulder has changed. Do you take new patients?'],
      [55, 'practice', 'Yes, of course. Which day suits you?'],
      [45, 'patient', 'Thank you! A morning would be best.'],
    ],
  ],
];

export function chatsAround(now: string): Record<string, Chat> {
  const at = (minutesAgo: number) => new Date(addMinutes(now, -minutesAgo)).getTime();
  // The lines are not sorted here, so the table has to list them from the oldest to the newest.
  const chats = conversations.map(([patientId, unread, lines], chat): [number, Chat] => {
    // Each conversation has a hundred ids of its own: the third starts at 8201. Moving a
    // conversation or inserting a line changes the ids after it, and more than a hundred lines
    // would run into the next range. `own` comes last, or the empty `customType` and `data` would
    // wipe out a card.
    const messages = lines.map(([minutesAgo, sender, message, own], index) => ({
      messageId: 8001 + chat * 100 + index,
      createdAt: at(minutesAgo),
      sender,
      message,
      customType: '',
      data: '',
      ...own,
    }));
    // The time of the patient's last message, wherever it stands: for 1001 that is the blood test,
    // though five messages follow it. Null if the patient wrote nothing.
    const readAt = messages.findLast(({ sender }) => sender === 'patient')?.createdAt ?? null;
    const state = { category: 'Main' as const, isOlder: patientId === 1010, isFrozen: false };
    return [patientId, { ...state, readAt, unread, messages }];
  });
  // Whole numbers as keys are walked in ascending order, so 1001 comes before 1003 here, whatever
  // the order of the table.
  return Object.fromEntries(chats);
}
