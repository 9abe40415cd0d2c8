/*
 * Fills the page with a centred text and a button that logs out. A button to try again stands
 * between them only if the caller passes `onRetry`, so a caller that has nothing to repeat just
 * leaves it out.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { palette, QvButton, QvText } from '@/design-system';
import { logoutAndResetStore } from '@/store/logout';

/** Stands in place of the list; the way out keeps the user from being locked in. */
export function ChoiceMessage({ text, onRetry }: { text: string; onRetry?: () => void }) {
  return (
    <View style={styles.page} testID="choice-message">
      <QvText align="center">{text}</QvText>
      {onRetry && (
        <QvButton variant="primary" onPress={onRetry}>
          {loc.t('try_again_generic')}
        </QvButton>
      )}
      <QvButton emphasis="low" onPress={() => logoutAndResetStore()}>
        {loc.t('Salir_menu')}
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
