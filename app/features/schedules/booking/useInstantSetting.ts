import { useRef, useState } from 'react';

import { tellNetworkFailure } from '@/core/logger/networkFailure';

/** A setting that is saved as soon as it is chosen; after a failure it shows again what the server holds. */
export function useInstantSetting<Value>(stored: Value, send: (value: Value) => Promise<unknown>) {
  const [saved, setSaved] = useState<{ value: Value }>();
  const [chosen, setChosen] = useState<{ value: Value }>();
  const isBusy = useRef(false);

  async function choose(value: Value) {
    if (isBusy.current) return;
    isBusy.current = true;
    setChosen({ value });
    try {
      await send(value);
      setSaved({ value });
    } catch (failure) {
      tellNetworkFailure(failure);
    }
    setChosen(undefined);
    isBusy.current = false;
  }

  const { value } = chosen ?? saved ?? { value: stored };
  return { value, choose, isSaving: chosen !== undefined };
}
