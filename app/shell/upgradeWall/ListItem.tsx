/*
 * Lays out an icon beside a title and a smaller grey subtitle, for the list in UpgradeWall.
 */
import { StyleSheet, View } from 'react-native';

import { QvIcon } from '@/design-system/QvIcon';
import type { QvIconName } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

interface ListItemProps {
  title: string;
  subtitle: string;
  icon: QvIconName;
}

/** One reason to update. */
export function ListItem({ title, subtitle, icon }: ListItemProps) {
  return (
    <View style={styles.row}>
      <QvIcon name={icon} />
      <View style={styles.texts}>
        <QvText>{title}</QvText>
        <QvText type={textTypes.body.smallRegular} color="gray600">
          {subtitle}
        </QvText>
      </View>
    </View>
  );
}

/**
 * The texts take the width that the icon and the gap leave, so long translations wrap beside the
 * icon and don't run out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 12, gap: 16 },
  texts: { flex: 1 },
});
