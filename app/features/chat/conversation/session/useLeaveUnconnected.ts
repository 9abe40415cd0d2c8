import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { loc } from '@/core/localisation';
import { warn } from '@/core/logger';
import { popScreen } from '@/navigation';

/** Leaves a conversation that could not be connected, as soon as it is the screen on top. */
export function useLeaveUnconnected(
  failures: unknown[] | undefined,
  hasUnsentText: boolean,
  channelUrl?: string,
) {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!failures || !isFocused) return;
    popScreen();
    warn({
      message: loc.t(
        hasUnsentText ? 'chat_error_message_cannot_send_message' : 'se_ha_producido_un_error',
      ),
      asToast: true,
      track: true,
      data: { channelUrl, errors: failures },
    });
  }, [failures, isFocused, hasUnsentText, channelUrl]);
}
