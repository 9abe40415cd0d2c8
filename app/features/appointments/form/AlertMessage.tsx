/*
 * Draws a centred message in a blue box, with an optional explanation and an optional button below
 * it. It holds no state: what pressing the button does is up to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

interface AlertMessageProps {
  title: string;
  subtitle?: string;
  /** What can be done about it. */
  buttonText?: string;
  /**
   * This decides whether there is a button; a buttonText without it shows nothing, so pass the two
   * together.
   */
  onPressButton?: () => void;
}

/** What the form needs before it can go on. */
export function AlertMessage({ title, subtitle, buttonText, onPressButton }: AlertMessageProps) {
  return (
    <View style={styles.box}>
      <QvText align="center">{title}</QvText>
      {subtitle && (
        <QvText type={textTypes.body.smallRegular} color="gray600" align="center">
          {subtitle}
        </QvText>
      )}
      {onPressButton && (
        <View style={styles.button}>
          <QvButton variant="primary" onPress={onPressButton}>
            {buttonText}
          </QvButton>
        </View>
      )}
    </View>
  );
}

/**
 * The button's wrapper is a centred row because a child of a column is stretched to full width by
 * default.
 */
const styles = StyleSheet.create({
  box: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: palette.blue,
    backgroundColor: palette.blueLight,
  },
  button: { flexDirection: 'row', justifyContent: 'center' },
});
