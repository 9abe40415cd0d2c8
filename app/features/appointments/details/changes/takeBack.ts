import { isNetworkError, messageOf } from '@/core/logger';
import { tellNetworkFailure } from '@/core/logger/networkFailure';

/**
 * For changes that show before the server has answered. One that it refuses is taken back, and the visit
 * is asked for anew, since someone else may have changed it.
 */
export const takeBack = (onRefused: () => void) => (failure: unknown) => {
  if (isNetworkError(messageOf(failure))) tellNetworkFailure(failure);
  else onRefused();
};
