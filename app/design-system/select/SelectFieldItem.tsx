/*
 * Draws one option of a list as a radio row: the prefix, the label and, while it is selected, a
 * check mark. It keeps no state: whoever renders it decides `isSelected` and passes the press
 * handler among the remaining touchable props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { palette } from '../palette';
import { QvIcon } from '../QvIcon';
import { QvSpacer } from '../QvSpacer';
import { Roboto } from '../ScaledText';
import { Touchable } from '../Touchable';
import type { TouchableProps } from '../touchableProps';

interface SelectFieldItemProps extends Omit<TouchableProps, 'children' | 'style'> {
  label: string;
  isSelected: boolean;
  prefix: ReactNode;
}

/**
 * Fixed, as `SelectFieldModal` works out scroll offsets from it without measuring rows.
 */
export const OPTION_HEIGHT = 48;

/**
 * `rest` comes after the role and the checked state, so a caller can override these, but before
 * `hasInnerRing` and `style`, which stay as set here.
 */
export function SelectFieldItem({ label, isSelected, prefix, ...rest }: SelectFieldItemProps) {
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      {...rest}
      hasInnerRing
      style={[styles.row, isSelected && styles.selected]}
    >
      <View>{prefix}</View>
      <Roboto
        numberOfLines={2}
        weight={isSelected ? 'semiBold' : 'regular'}
        color={isSelected ? 'blueDark' : 'gray900'}
        style={styles.label}
      >
        {label}
      </Roboto>
      {isSelected && (
        <>
          <QvSpacer size={2} isHorizontal />
          <QvIcon name="action-check" color="blue" />
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: OPTION_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    backgroundColor: palette.white,
  },
  selected: { backgroundColor: palette.blueLight },
  label: { flex: 1, marginLeft: 8 },
});
