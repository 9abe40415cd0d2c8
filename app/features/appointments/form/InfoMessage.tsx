/*
 * Shows a short text beside an info icon in a grey bar that can be pressed as a whole. What the
 * press explains is up to the caller's onPress.
 */
import { StyleSheet } from 'react-native';

import { FormRow } from '@/components/inputs/FormRow';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { textTypes } from '@/design-system/typography';

interface InfoMessageProps {
  /**
   * Drawn in the bar and also read out as its accessibility label, so it has to make sense without
   * the icon.
   */
  text: string;
  onPress: () => void;
  testID?: string;
}

/** A bar whose press explains more. */
export const InfoMessage = ({ text, onPress, testID }: InfoMessageProps) => (
  <FormRow testID={testID}>
    <Touchable onPress={onPress} accessibilityLabel={text} hasInnerRing style={styles.bar}>
      <QvIcon name={QvIcons.ActionInfo} color="gray600" />
      <QvText type={textTypes.body.xSmallMedium} style={styles.text}>
        {text}
      </QvText>
    </Touchable>
  </FormRow>
);

/**
 * The height is a minimum, and the text takes the width left by the icon, so a long text wraps and
 * the bar grows.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 12,
    borderRadius: 3,
    backgroundColor: palette.gray200,
  },
  text: { flex: 1 },
});
