/*
 * Shows the strip about unsaved text with a link to discard it, which asks before it calls
 * `onDiscard`.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { useKeptDescription } from '@/core/unsavedTexts';
import { palette } from '@/design-system/palette';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { showAlert } from '@/platform/alert';

/** Says that what is on screen is on this device alone. */
export function UnsavedMark({ onDiscard }: { onDiscard: () => void }) {
  const discard = loc.t('mobile_delete_schedule_lightbox_cta_discard_changes');
  // The link's own words plus a question mark make the question. Only the second answer discards;
  // the first just closes the alert.
  const ask = () =>
    showAlert('', `${discard}?`, [
      { text: loc.t('no'), style: 'cancel' },
      { text: loc.t('si'), onPress: onDiscard },
    ]);
  // `useKeptDescription` is a hook although it stands inside the JSX, so no early return may come
  // before this.
  return (
    <View style={styles.row} testID="episode-unsaved">
      <QvText type={textTypes.body.smallMedium} style={styles.text}>
        {useKeptDescription()}
      </QvText>
      <QvLink size="sm" onPress={ask}>
        {discard}
      </QvLink>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    backgroundColor: palette.yellowLight,
  },
});
