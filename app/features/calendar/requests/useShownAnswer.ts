import { useState } from 'react';

import { useGetDoctor } from '@/store/user/useGetDoctor';

const UNUSABLE = new Error('The server gave nothing to show');

/** The last answer for the same question: it stays on screen when a refresh fails. */
function useLastAnswer<Answer>(question: string, answer: Answer | undefined) {
  const [last, setLast] = useState({ question, answer });
  if (answer && last.answer !== answer) setLast({ question, answer });
  return answer ?? (last.question === question ? last.answer : undefined);
}

interface Outcome<Answer> {
  /** Only what can be shown. */
  answer: Answer | undefined;
  isAnswered: boolean;
  error?: { message: string };
}

/**
 * What a view of the calendar shows for its request, or why there is nothing: without an answer a full
 * day must not look free. `isReady` is whether the request could be made; it needs the doctor.
 */
export function useShownAnswer<Answer>(
  input: object,
  isReady: boolean,
  { answer, isAnswered, error }: Outcome<Answer>,
) {
  const doctor = useGetDoctor();
  const shown = useLastAnswer(JSON.stringify(input), answer);
  const isOver = isReady ? isAnswered : !doctor.loading && !doctor.doctorId;
  const failure = (isReady ? error : doctor.error) ?? (isOver ? UNUSABLE : undefined);
  return { answer: shown, failure: shown ? undefined : failure };
}
