/*
 * Shows the taken pictures as a horizontal strip, where pressing a picture asks for its removal
 * and a button after the last one sends them all. It keeps no state: the pictures, both flags and
 * both actions come from the parent. While the pictures are being saved, an overlay covers the
 * strip.
 */
import { FlatList, Image, StyleSheet, View } from 'react-native';

import { QvSpinner, QvSpinnerColors, QvSpinnerSizes } from '@/components/QvSpinner';
import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { textTypes } from '@/design-system/typography';

import type { Capture } from './captures';
import { getColorHexWithOpacity } from './hexColors';

/**
 * The two flags differ: `isSavingCaptures` draws the overlay, while `isBusy` is also true while a
 * photo is being taken, when the send button is disabled but no overlay shows.
 */
interface GalleryProps {
  captures: Capture[];
  isSavingCaptures: boolean;
  isBusy: boolean;
  handleSaveAction: () => void;
  removeCapture: (capture: Capture) => void;
}

/** The pictures that will be sent. */
export function Gallery({
  captures,
  isSavingCaptures,
  isBusy,
  handleSaveAction,
  removeCapture,
}: GalleryProps) {
  // The uri is the list's key and also what a removal goes by, so it has to be unique to each
  // picture. Positions count from 1 for the spoken label.
  return (
    <View style={styles.strip}>
      <FlatList
        horizontal
        data={captures}
        keyExtractor={({ uri }) => uri}
        contentContainerStyle={styles.list}
        renderItem={({ item, index }) => (
          <Thumbnail capture={item} position={index + 1} onPress={() => removeCapture(item)} />
        )}
        ListFooterComponent={
          <Touchable
            onPress={handleSaveAction}
            disabled={isBusy}
            style={[styles.save, isBusy && styles.disabled]}
          >
            <QvIcon name={QvIcons.ActionPaperPlane} color="white" size="md" />
            <QvText type={textTypes.body.xSmallRegular} color="white">
              {loc.t('guardar')}
            </QvText>
          </Touchable>
        }
      />
      {isSavingCaptures && <SavingOverlay />}
    </View>
  );
}

interface ThumbnailProps {
  capture: Capture;
  position: number;
  onPress: () => void;
}

/**
 * The whole picture is the button; the bin is only drawn over it. The position in the label lets a
 * screen reader tell one picture's button from the next.
 */
const Thumbnail = ({ capture, position, onPress }: ThumbnailProps) => (
  <Touchable
    onPress={onPress}
    testID="capture"
    accessibilityLabel={`${loc.t('eliminar')} ${position}`}
  >
    <Image source={{ uri: capture.uri }} style={styles.picture} />
    <View style={styles.bin}>
      <QvIcon name={QvIcons.ActionBin} color="white" size="sm" />
    </View>
  </Touchable>
);

/**
 * Drawn after the list and filling the strip, it lies on top, so presses meet it and not the
 * thumbnails below.
 */
const SavingOverlay = () => (
  <View style={styles.overlay}>
    <View style={styles.pill}>
      <QvSpinner
        full={false}
        size={QvSpinnerSizes.sm}
        color={QvSpinnerColors.white}
        wrapStyle={styles.spinner}
      />
      <QvText type={textTypes.body.smallRegular} color="white">
        {loc.t('videoconsultation_screenshot_saving_status')}
      </QvText>
    </View>
  </View>
);

/**
 * Computed at load, so a palette value that is not a hex code of three or six digits would throw
 * on import. 30 percent gives 30 × 2.55 = 76.5, rounded up to 77, which is 4D: "#000000" would
 * become "#0000004D". The pill has this shade on top of the overlay's, and so looks darker.
 */
const shade = getColorHexWithOpacity({ color: palette.black, opacity: 30 });

const styles = StyleSheet.create({
  strip: { height: 84, justifyContent: 'center' },
  list: { alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  picture: { width: 60, height: 60, borderRadius: 4 },
  bin: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: shade,
  },
  save: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.5 },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: shade,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 20,
    backgroundColor: shade,
  },
  spinner: { padding: 0 },
});
