/*
 * Draws a pressable card for a download: an optional icon, a title over a subtitle, and the
 * download icon at the end. The children are left out of the props, since the card builds its
 * content from the texts itself.
 */
import { StyleSheet, View } from 'react-native';

import { type ColorValue, palette } from './palette';
import { QvIcon } from './QvIcon';
import { QvSpacer } from './QvSpacer';
import { Roboto } from './ScaledText';
import { Touchable } from './Touchable';
import type { TouchableProps } from './touchableProps';

interface QvDownloadCardProps extends Omit<TouchableProps, 'children'> {
  title?: string;
  subtitle?: string;
  iconLeft?: string;
  iconColor?: ColorValue;
}

export function QvDownloadCard({
  title,
  subtitle,
  iconLeft,
  iconColor = palette.gray600,
  ...rest
}: QvDownloadCardProps) {
  // A `style` within `rest` takes the place of the card's own instead of adding to it. Without
  // `iconLeft`, its spacer goes too.
  return (
    <Touchable style={styles.card} {...rest}>
      {iconLeft && (
        <>
          <QvIcon name={iconLeft} color={iconColor} testID="downloadcard-left-icon" />
          <QvSpacer size={4} isHorizontal />
        </>
      )}
      <View style={styles.column}>
        <Roboto numberOfLines={1}>{title}</Roboto>
        <Roboto size="sm" color="gray600" numberOfLines={1}>
          {subtitle}
        </Roboto>
      </View>
      <QvIcon name="action-download" />
    </Touchable>
  );
}

/**
 * The column takes the width that the icons leave, so a long title is cut to one line.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    margin: 16,
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.gray200,
    backgroundColor: palette.gray100,
  },
  column: { flex: 1, marginRight: 8 },
});
