import { tellNetworkFailure } from '@/core/logger/networkFailure';

import { useOneAtATime } from './useOneAtATime';

/**
 * Runs a deletion, with all that follows when it has worked, once. A failure keeps the view; the store has
 * told what a server refused.
 */
export function useDeletion() {
  const { isRunning, run } = useOneAtATime();
  const remove = (deletion: () => Promise<unknown>) => run(deletion, tellNetworkFailure);
  return { isDeleting: isRunning, remove };
}
