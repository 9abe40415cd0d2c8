import { equal } from '@wry/equality';
import { useEffect, useRef, useState } from 'react';

import { RefusedError } from '@/core/logger';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { hideToast } from '@/core/toastChannel';
import { untilUpToDate } from '@/store/freshness/changes';

/**
 * A setting that is saved as soon as it is chosen. The choice shows at once, and then what the server holds. Of
 * quick choices one is sent at a time, and the last one in any case: side by side, an earlier one may win.
 */
export function useInstantSetting<Value>(stored: Value, send: (value: Value) => Promise<unknown>) {
  const [chosen, setChosen] = useState<{ value: Value }>();
  const [isSaving, setIsSaving] = useState(false);
  const waiting = useRef<{ value: Value }>(undefined);
  const isSending = useRef(false);
  const newest = useRef(stored);
  useEffect(() => {
    newest.current = stored;
  });

  async function sendLast() {
    let lastFailure: unknown;
    while (waiting.current) {
      const { value } = waiting.current;
      waiting.current = undefined;
      lastFailure = undefined;
      await send(value).catch((failure) => {
        lastFailure = failure;
        tellNetworkFailure(failure);
      });
    }
    return lastFailure;
  }

  async function choose(value: Value) {
    // The failure of the last try is no news any more.
    hideToast();
    setChosen({ value });
    waiting.current = { value };
    if (isSending.current) return;
    isSending.current = true;
    setIsSaving(true);
    const failure = await sendLast();
    isSending.current = false;
    setIsSaving(false);
    // Nothing has changed: there is nothing to wait for.
    if (failure instanceof RefusedError) setChosen(undefined);
    await untilUpToDate();
    if (isSending.current) return;
    setChosen(undefined);
    // Only the answer was lost: whoever is told to try again would take it back.
    if (failure && equal(newest.current, value)) hideToast();
  }

  return { value: chosen ? chosen.value : stored, choose, isSaving };
}
