import { Image, StyleSheet, View } from 'react-native';

import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

interface FileLineProps {
  name: string;
  type: string;
  /** Shows a picture itself in place of a sign for it. */
  pictureUri?: string;
}

/** A file by its name. */
export function FileLine({ name, type, pictureUri }: FileLineProps) {
  const icon = type === 'application/pdf' ? QvIcons.ContentFilePdf : QvIcons.ContentFile;
  return (
    <View style={styles.row}>
      {pictureUri ? (
        <Image source={{ uri: pictureUri }} style={styles.picture} />
      ) : (
        <QvIcon name={icon} size="sm" color="gray600" />
      )}
      <QvText type={textTypes.body.smallMedium} numberOfLines={2} style={styles.name}>
        {name}
      </QvText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 32, height: 32, borderRadius: 4 },
  // It may be longer than a line, without any blank.
  name: { flexShrink: 1, minWidth: 0 },
});
