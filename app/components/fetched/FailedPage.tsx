/*
 * Shows a failure as a full page with its message and a retry button, which starts the caller's
 * own request and the other failed queries again.
 */
import { loc } from '@/core/localisation';
import { hideToast } from '@/core/toastChannel';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { retryFailedQueries } from '@/store/retryFailedQueries';

import { PlainPage } from '../views/PlainPage';
import { useToldFailure } from './useToldFailure';

interface FailedPageProps {
  failure: unknown;
  onRetry: () => void;
}

/** Nothing could be fetched, and there is nothing earlier to show. */
export function FailedPage({ failure, onRetry }: FailedPageProps) {
  const message = useToldFailure(failure);
  return (
    <PlainPage
      icon={<QvIcon name={QvIcons.ActionSyncProblem} size="5xl" color="gray500" />}
      message={message}
      buttonText={loc.t('try_again_generic')}
      onPress={() => {
        // Hidden before the new attempt, so that a toast it raises isn't taken away.
        hideToast(message);
        onRetry();
        retryFailedQueries();
      }}
      testID="fetch-failed"
    />
  );
}
