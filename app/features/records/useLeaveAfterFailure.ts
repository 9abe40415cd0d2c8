import { useOnChange } from '@/core/effects';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { useCloseScreen } from '@/navigation/useCloseScreen';

/** Closes a screen that has nothing to show; the one before it is where the user can try again. */
export function useLeaveAfterFailure(hasFailed: boolean, failure: unknown) {
  const close = useCloseScreen();
  useOnChange(hasFailed, () => {
    if (!hasFailed) return;
    tellNetworkFailure(failure);
    close();
  });
}
