import { useState } from 'react';

import { useLeaveQuestion } from './leaving';

/** For what `useSavedForm` doesn't hold: anything but what it began with is unsaved. */
export function useHalfFilledBy(values: unknown) {
  const text = JSON.stringify(values);
  const [before] = useState(text);
  useLeaveQuestion(text !== before);
}
