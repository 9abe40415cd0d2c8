import { useEffect } from 'react';

import { monitoring } from '@/platform/monitoring';

/** Reports the time that a view is on screen to real-user monitoring. */
export function useDataDogTrackView({ view, customName = '', customInfo = {} }: TrackedView) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new view begins with its key only
  useEffect(() => {
    monitoring.startView(view, customName || view, customInfo, Date.now());
    return () => monitoring.stopView(view, {}, Date.now());
  }, [view]);
}

interface TrackedView {
  view: string;
  customName?: string;
  customInfo?: object;
}
