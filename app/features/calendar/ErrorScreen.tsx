/*
 * Fills the calendar with a message and a retry button, telling a connection problem from other
 * failures by the text of the error.
 */
import { PlainPage } from '@/components/views/PlainPage';
import { loc } from '@/core/localisation';
import { isNetworkError } from '@/core/logger';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';

interface ErrorScreenProps {
  /**
   * Only used to choose between two translated texts; the message itself isn't shown.
   */
  failure: { message: string };
  onRetry: () => void;
}

/** The events couldn't be fetched and there are no earlier ones to show. */
export const ErrorScreen = ({ failure, onRetry }: ErrorScreenProps) => (
  <PlainPage
    icon={<QvIcon name={QvIcons.ActionSyncProblem} size="5xl" color="gray500" />}
    message={
      isNetworkError(failure.message)
        ? loc.t('mobile_connection_error_message')
        : loc.t('mobile_app_doctors_general_error_message')
    }
    buttonText={loc.t('try_again_generic')}
    onPress={onRetry}
    testID="calendar-error"
  />
);
