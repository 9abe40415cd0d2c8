import { within } from '@/core/utils/within';
import { NETWORK_REQUEST_FAILED } from '@/platform/http';

import type { Delivery, QvChat } from '../conversation/session/QvChat';

/** For a conversation that is still opening, in ms. */
const LONGEST_WAIT = 10_000;

const open = new Map<number, () => Promise<QvChat>>();

/** Gives the function that ends it. */
export function shareConversation(patientId: number, getChat: () => Promise<QvChat>) {
  open.set(patientId, getChat);
  return () => {
    if (open.get(patientId) === getChat) open.delete(patientId);
  };
}

/** For what the platform writes into a conversation that is open below: it arrives once, as all messages do. */
export async function sendIntoConversation<Sent>(patientId: number, delivery: Delivery<Sent>) {
  const getChat = open.get(patientId);
  const chat =
    getChat &&
    (await within(LONGEST_WAIT, getChat(), NETWORK_REQUEST_FAILED).catch(() => undefined));
  // Without the conversation nobody could tell whether an unanswered one has arrived.
  if (!chat) throw new TypeError(NETWORK_REQUEST_FAILED);
  return chat.stayFor(chat.sendOnce(delivery));
}
