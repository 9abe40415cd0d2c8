import type { TypedDocumentNode } from '@apollo/client';

import type { Fetched } from '@/components/fetched/fetched';
import { useFetched } from '@/components/fetched/useFetched';

import type { ChatMessage } from '../../session/chatMessage';
import { parseData } from '../../session/parseData';

/** Whom a message refers the patient to: the server knows it by the token in the message. None without one. */
export function useReferral<Answer, Referral>(
  document: TypedDocumentNode<Answer, { referralToken: string }>,
  { data }: ChatMessage,
  select: (answer: Answer) => Referral | null,
): Fetched<Referral> | undefined {
  const token = parseData(data)?.referral_token;
  const referralToken = typeof token === 'string' ? token : '';
  const referral = useFetched(document, {
    variables: { referralToken },
    skip: !referralToken,
    select: (answer) => select(answer) ?? undefined,
  });
  return referralToken ? referral : undefined;
}
