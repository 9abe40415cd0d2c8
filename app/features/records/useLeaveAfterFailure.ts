import { useOnChange } from '@/core/effects';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { popScreen } from '@/navigation';

/** Closes a screen that has nothing to show; the one before it is where the user can try again. */
export function useLeaveAfterFailure(hasFailed: boolean, failure: unknown) {
  useOnChange(hasFailed, () => {
    if (!hasFailed) return;
    tellNetworkFailure(failure);
    popScreen();
  });
}
