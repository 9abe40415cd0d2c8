import { getDefaultStore } from 'jotai';

import { doctorAtom } from '@/core/forgetting';

import type { ChatMessage } from './chatMessage';

/** As many as a screen may show. */
const MOST = 20;

/** The end of each conversation that was open: it shows at once when it opens again. */
const rememberedAtom = doctorAtom<ReadonlyMap<number, ChatMessage[]>>(new Map());

export const recallMessages = (patientId: number) =>
  getDefaultStore().get(rememberedAtom).get(patientId) ?? [];

export const rememberMessages = (patientId: number, messages: ChatMessage[]) =>
  getDefaultStore().set(rememberedAtom, (all) =>
    new Map(all).set(patientId, messages.slice(-MOST)),
  );
