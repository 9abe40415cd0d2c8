/*
 * Draws the bar under the camera preview: gallery, shutter and camera switch. It only reports
 * presses; the parent holds the state and does the work.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';

/**
 * The shutter needs a ready camera and no work under way. Picking from the gallery needs no
 * camera, so only `isBusy` holds it back.
 */
interface ToolbarProps {
  onToggleDeviceType: () => void;
  onShortCapture: () => void;
  onGalleryCapture: () => void;
  isCameraReady: boolean;
  isBusy: boolean;
  insets: { bottom: number };
}

export function Toolbar({
  onToggleDeviceType,
  onShortCapture,
  onGalleryCapture,
  isCameraReady,
  isBusy,
  insets,
}: ToolbarProps) {
  // The inset is added to the bar's own 24: an inset of 34 gives 58, none gives 24.
  return (
    <View style={[styles.bar, { paddingBottom: insets.bottom + 24 }]}>
      <QvIcon
        name={QvIcons.MediaGallery}
        color="white"
        size="lg"
        onPress={onGalleryCapture}
        isDisabled={isBusy}
        accessibilityLabel={loc.t('import_patients_browse_a_file')}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={loc.t('mobile_take_a_photo')}
        testID="shutter"
        disabled={!isCameraReady || isBusy}
        onPress={onShortCapture}
        style={styles.shutter}
      >
        {({ pressed }) => pressed && <View style={styles.disc} />}
      </Pressable>
      <QvIcon
        name={QvIcons.MediaCameraSwitch}
        color="white"
        size="lg"
        onPress={onToggleDeviceType}
      />
    </View>
  );
}

/**
 * The shutter's border and padding leave 72 - 2 × (4 + 6) = 52 for the disc shown during a press.
 * Its radius of 28 is more than half of that, so it comes out round.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    paddingTop: 24,
  },
  shutter: {
    width: 72,
    height: 72,
    padding: 6,
    borderRadius: 36,
    borderWidth: 4,
    borderColor: palette.white,
  },
  disc: { flex: 1, borderRadius: 28, backgroundColor: palette.white },
});
