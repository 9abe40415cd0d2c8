import { useEffect } from 'react';

import { useOnChange } from '@/core/effects';
import { loc } from '@/core/localisation';
import { isNetworkError, messageOf, RefusedError } from '@/core/logger';
import { getUnreadId, hideToast, onToast } from '@/core/toastChannel';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { useIsOnTop } from '@/design-system/useOpenOnScreen';
import { retryFailedQueries } from '@/store/retryFailedQueries';

import { PlainPage } from '../views/PlainPage';

interface FailedPageProps {
  failure: unknown;
  onRetry: () => void;
}

function explain(failure: unknown) {
  if (isNetworkError(messageOf(failure))) return loc.t('mobile_connection_error_message');
  if (failure instanceof RefusedError) return failure.message;
  return loc.t('mobile_app_doctors_general_error_message');
}

/** Also for what else the screen asks for, which may fail later. */
function useInsteadOfToast(id: string) {
  const isOnTop = useIsOnTop();
  useEffect(() => {
    if (!isOnTop) return;
    hideToast(id);
    return onToast((toast) => {
      if (toast.id === id) hideToast(id);
    });
  }, [id, isOnTop]);
}

/** Nothing could be fetched, and there is nothing earlier to show. */
export function FailedPage({ failure, onRetry }: FailedPageProps) {
  const message = explain(failure);
  // The page says it already, and longer than a toast, which would lie on the button.
  useOnChange(failure, () => hideToast(message));
  useInsteadOfToast(getUnreadId(message));
  return (
    <PlainPage
      icon={<QvIcon name={QvIcons.ActionSyncProblem} size="5xl" color="gray500" />}
      message={message}
      buttonText={loc.t('try_again_generic')}
      onPress={() => {
        hideToast(message);
        onRetry();
        retryFailedQueries();
      }}
      testID="fetch-failed"
    />
  );
}
