import { useEffect } from 'react';

import { useOnChange } from '@/core/effects';
import { loc } from '@/core/localisation';
import { isNetworkError, messageOf, RefusedError } from '@/core/logger';
import { getUnreadId, hideToast, onToast } from '@/core/toastChannel';
import { useIsOnTop } from '@/design-system/useOpenOnScreen';
import { NOT_REFRESHED } from '@/store/freshness/useAskingAnew';

function explain(failure: unknown) {
  if (isNetworkError(messageOf(failure))) return loc.t('mobile_connection_error_message');
  if (failure instanceof RefusedError) return failure.message;
  return loc.t('mobile_app_doctors_general_error_message');
}

/** For a page that says itself what is wrong: also for what else it asks for, which may fail later. */
export function useInsteadOfToast(id: string) {
  const isOnTop = useIsOnTop();
  useEffect(() => {
    if (!isOnTop) return;
    hideToast(id);
    return onToast((toast) => {
      if (toast.id === id) hideToast(id);
    });
  }, [id, isOnTop]);
}

/** The words for what couldn't be fetched. Its place says so longer than a toast, which would lie on the button. */
export function useToldFailure(failure: unknown) {
  const message = explain(failure);
  useOnChange(message, () => hideToast(message));
  useInsteadOfToast(getUnreadId(message));
  useInsteadOfToast(NOT_REFRESHED);
  return message;
}
