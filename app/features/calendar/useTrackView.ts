import { useOnChange } from '@/core/effects';
import { monitoring } from '@/platform/monitoring';

/** Reports the time that a view is on screen to real-user monitoring. */
export function useDataDogTrackView({ view, customName = '', customInfo = {} }: TrackedView) {
  useOnChange(view, () => {
    monitoring.startView(view, customName || view, customInfo, Date.now());
    return () => monitoring.stopView(view, {}, Date.now());
  });
}

interface TrackedView {
  view: string;
  customName?: string;
  customInfo?: object;
}
