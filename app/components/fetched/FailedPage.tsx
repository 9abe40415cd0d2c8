import { loc } from '@/core/localisation';
import { isNetworkError, messageOf } from '@/core/logger';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { retryFailedQueries } from '@/store/retryFailedQueries';

import { PlainPage } from '../views/PlainPage';

interface FailedPageProps {
  failure: unknown;
  onRetry: () => void;
  testID?: string;
}

/** Nothing could be fetched, and there is nothing earlier to show. */
export const FailedPage = ({ failure, onRetry, testID = 'fetch-failed' }: FailedPageProps) => (
  <PlainPage
    icon={<QvIcon name={QvIcons.ActionSyncProblem} size="5xl" color="gray500" />}
    message={
      isNetworkError(messageOf(failure))
        ? loc.t('mobile_connection_error_message')
        : loc.t('mobile_app_doctors_general_error_message')
    }
    buttonText={loc.t('try_again_generic')}
    onPress={() => {
      onRetry();
      retryFailedQueries();
    }}
    testID={testID}
  />
);
