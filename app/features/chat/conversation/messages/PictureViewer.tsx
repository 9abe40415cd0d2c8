/*
 * Shows a picture on black with a close icon above it. It keeps no state: the icon and the
 * window's own request, such as Android's back button, both call onClose, and the parent then has
 * to stop rendering it.
 */
import { Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { loc } from '@/core/localisation';
import { ModalWindow } from '@/design-system/ModalWindow';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';

interface PictureViewerProps {
  url: string;
  name: string;
  onClose: () => void;
}

/** A picture of the conversation, as large as the window. */
export function PictureViewer({ url, name, onClose }: PictureViewerProps) {
  return (
    <ModalWindow visible animationType="fade" onRequestClose={onClose}>
      <View style={styles.page}>
        <SafeAreaView style={styles.page}>
          <QvIcon
            name={QvIcons.ActionClose}
            color="white"
            onPress={onClose}
            accessibilityLabel={loc.t('close')}
          />
          <Image
            source={{ uri: url }}
            accessibilityLabel={name}
            resizeMode="contain"
            style={styles.picture}
          />
        </SafeAreaView>
      </View>
    </ModalWindow>
  );
}

/**
 * The picture takes the height that the icon leaves. An image from a uri has no size of its own,
 * so without flex it wouldn't show.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.black },
  picture: { flex: 1 },
});
