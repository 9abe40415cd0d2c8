import { addMinutes } from '../time';
import type { Chat } from '../types';

/** Patient, how many of the last messages are unread, and who wrote what, newest last. */
const conversations: [number, number, ['patient' | 'practice', string][]][] = [
  [
    1003,
    2,
    [
      ['practice', 'Your next visit is by video. You will get the link ten minutes before.'],
      ['patient', 'Thank you, doctor.'],
      ['patient', 'Should I take my blood pressure before we talk?'],
    ],
  ],
  [1010, 1, [['patient', 'May I come half an hour later today?']]],
  [
    1001,
    0,
    [
      ['patient', 'I have uploaded the blood test.'],
      ['practice', 'I have seen it, everything is fine.'],
    ],
  ],
];

export function chatsAround(now: string): Record<string, Chat> {
  const at = (minutesAgo: number) => new Date(addMinutes(now, -minutesAgo)).getTime();
  const chats = conversations.map(([patientId, unread, texts], chat) => {
    const messages = texts.map(([sender, message], index) => ({
      messageId: 8001 + chat * 100 + index,
      createdAt: at(90 * (chat + 1) - 10 * index),
      sender,
      message,
      customType: '',
      data: '',
    }));
    const chatState = { category: 'Main', isOlder: patientId === 1010, isFrozen: false };
    const readAt = messages.findLast(({ sender }) => sender === 'patient')?.createdAt ?? null;
    return [patientId, { ...chatState, readAt, unread, messages }];
  });
  return Object.fromEntries(chats);
}
