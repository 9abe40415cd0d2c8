import { equal } from '@wry/equality';
import { useEffect, useRef, useState } from 'react';

import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { hideToast } from '@/core/toastChannel';
import { untilUpToDate } from '@/store/freshness/changes';

/**
 * A setting that is saved as soon as it is chosen. The choice shows at once, and then what the server holds. Of
 * quick choices one is sent at a time, and the last one in any case: side by side, an earlier one may win.
 */
export function useInstantSetting<Value>(stored: Value, send: (value: Value) => Promise<unknown>) {
  const [chosen, setChosen] = useState<{ value: Value }>();
  const waiting = useRef<{ value: Value }>(undefined);
  const isSending = useRef(false);
  const newest = useRef(stored);
  useEffect(() => {
    newest.current = stored;
  });

  async function sendOne(value: Value) {
    try {
      await send(value);
      if (!waiting.current) await untilUpToDate();
    } catch (failure) {
      if (!waiting.current) {
        setChosen(undefined);
        // It may have arrived all the same: whoever were told to try again would take it back.
        await untilUpToDate();
      }
      // A newer choice speaks for itself.
      if (waiting.current) return;
      if (equal(newest.current, value)) hideToast();
      else tellNetworkFailure(failure);
    }
  }

  async function choose(value: Value) {
    // The failure of the last try is no news any more.
    hideToast();
    setChosen({ value });
    waiting.current = { value };
    if (isSending.current) return;
    isSending.current = true;
    while (waiting.current) {
      const next = waiting.current;
      waiting.current = undefined;
      await sendOne(next.value);
    }
    isSending.current = false;
    setChosen(undefined);
  }

  return { value: chosen ? chosen.value : stored, choose, isSaving: chosen !== undefined };
}
