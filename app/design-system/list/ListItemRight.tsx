/*
 * Shows a label, an icon or both at the end of a row, in one of three forms: a pressable icon
 * alone, plain content, or content inside a Touchable. The label and `onPress` decide which.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { QvIcon } from '../QvIcon';
import { QvSpacer } from '../QvSpacer';
import { Roboto } from '../ScaledText';
import { Touchable } from '../Touchable';
import type { TouchableProps } from '../touchableProps';
import { isString } from '../utilities';

interface ListItemRightProps extends Omit<TouchableProps, 'children' | 'style' | 'onPress'> {
  label?: string;
  /** A glyph name or a ready element. */
  icon?: ReactNode;
  onPress?: () => void;
}

export function ListItemRight({ label, icon, onPress, ...rest }: ListItemRightProps) {
  // With no label the icon is the whole control. A glyph name becomes a QvIcon that takes the
  // press; a ready element is returned as it is and has to handle presses itself.
  if (onPress && !label) {
    return isString(icon) ? (
      <QvIcon name={icon} size="xs" offset="right" onPress={onPress} />
    ) : (
      icon
    );
  }
  // The spacer needs both neighbours, so a lone label or icon has no gap beside it.
  const content = (
    <>
      {label && (
        <Roboto color="gray600" numberOfLines={1}>
          {label}
        </Roboto>
      )}
      {label && icon && <QvSpacer size={0.5} isHorizontal />}
      {isString(icon) ? <QvIcon name={icon} size="xs" /> : icon}
    </>
  );
  // Of the remaining props only the test id and the label apply to a plain View.
  if (!onPress) {
    return (
      <View testID={rest.testID} accessibilityLabel={rest.accessibilityLabel} style={styles.row}>
        {content}
      </View>
    );
  }
  // hitSlop widens the touch area by 10 px on each side without changing the layout.
  return (
    <Touchable {...rest} onPress={onPress} hitSlop={10}>
      <View style={styles.row}>{content}</View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 8 },
});
