import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

import { rememberDoctor } from '@/core/forgetting';
import { loc } from '@/core/localisation';
import { showToast } from '@/core/logger';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { getIsAccessTokenExpired } from '@/core/session/expiredFlag';

import { useOneAtATime } from './useOneAtATime';

/**
 * Runs a deletion, with all that follows when it has worked, once. A failure keeps the view; the store has
 * told what a server refused. `about` says what was to happen to whom: over another screen, that message
 * would seem to speak of what is there.
 */
export function useDeletion() {
  const { isRunning, run } = useOneAtATime();
  const navigation = useContext(NavigationContext);

  function remove(deletion: () => Promise<unknown>, ...about: string[]) {
    const isSameDoctor = rememberDoctor();
    return run(deletion, (failure) => {
      tellNetworkFailure(failure);
      if (about.length === 0 || navigation?.isFocused()) return;
      // No name reaches another doctor, or the screen that locks the app.
      if (!isSameDoctor() || getIsAccessTokenExpired()) return;
      const message = loc.t('failed_meanwhile', { about: about.filter(Boolean).join(', ') });
      showToast({ message, type: 'danger' });
    });
  }
  return { isDeleting: isRunning, remove };
}
