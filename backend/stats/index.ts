/*
 * Gives the average chat reply time for an id in milliseconds, 2,700,000 for 90101, and answers
 * not found for unlisted ids.
 */
import { notFound } from '../http/refusal';
import type { Routes } from '../http/router';

const replyTimes: Record<string, number> = { 90101: 45 * 60_000, 90201: 3 * 3_600_000 };

export const stats: Routes = {
  'GET /api/chat-doctor-stats/{id}': ({ params }) => {
    const avgChatReplyRateMs = replyTimes[params.id ?? ''];
    if (!avgChatReplyRateMs) throw notFound('Reply time');
    return { avgChatReplyRateMs };
  },
};
