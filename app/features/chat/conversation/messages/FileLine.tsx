import { StyleSheet, View } from 'react-native';

import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

/** A file by its name. */
export function FileLine({ name, type }: { name: string; type: string }) {
  const icon = type === 'application/pdf' ? QvIcons.ContentFilePdf : QvIcons.ContentFile;
  return (
    <View style={styles.row}>
      <QvIcon name={icon} size="sm" color="gray600" />
      <QvText type={textTypes.body.smallMedium} numberOfLines={2} style={styles.name}>
        {name}
      </QvText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
});
