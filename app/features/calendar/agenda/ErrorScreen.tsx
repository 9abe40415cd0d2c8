/*
 * Shows a failed request as an icon, a sentence and a retry button. The sentence depends on the
 * failure's message alone: one that isNetworkError recognises is put down to the connection, and
 * any other gets the general text.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { isNetworkError } from '@/core/logger';
import { Alignment } from '@/design-system/alignment';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';

interface ErrorScreenProps {
  /**
   * Only the message is needed, so any object that has one will do, an Error included. It is used
   * to choose the text and isn't shown itself.
   */
  failure: { message: string };
  onRetry: () => void;
}

/** The agenda couldn't be fetched and there are no earlier rows to show. */
export function ErrorScreen({ failure, onRetry }: ErrorScreenProps) {
  return (
    <View style={styles.page} testID="agenda-error">
      <QvIcon name={QvIcons.ActionSyncProblem} size="5xl" color="gray500" />
      <QvText align={Alignment.Center}>
        {isNetworkError(failure.message)
          ? loc.t('mobile_connection_error_message')
          : loc.t('mobile_app_doctors_general_error_message')}
      </QvText>
      <QvButton variant="primary" onPress={onRetry}>
        {loc.t('try_again_generic')}
      </QvButton>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: palette.white,
  },
});
