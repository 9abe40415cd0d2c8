import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { showAlert } from '@/platform/alert';

export const NOT_SAVED = 'pms_upload_picture_device_save_toaster_short_not_saved';

/** Says that what is on screen is on this device alone. */
export function UnsavedMark({ onDiscard }: { onDiscard: () => void }) {
  const discard = loc.t('mobile_delete_schedule_lightbox_cta_discard_changes');
  const ask = () =>
    showAlert('', `${discard}?`, [
      { text: loc.t('no'), style: 'cancel' },
      { text: loc.t('si'), onPress: onDiscard },
    ]);
  return (
    <View style={styles.row} testID="episode-unsaved">
      <QvText type={textTypes.body.smallMedium}>{loc.t(NOT_SAVED).trim()}</QvText>
      <QvLink size="sm" onPress={ask}>
        {discard}
      </QvLink>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    backgroundColor: palette.yellowLight,
  },
});
