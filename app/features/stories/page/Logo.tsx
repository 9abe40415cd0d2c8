/*
 * Draws the icon with a line of text beside it, which StoryPage puts above the title. The opening
 * page shows the brand name, which isn't translated; the others show a translated header.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

interface LogoProps {
  /** The first page says whose review it is, the others what they are part of. */
  isOpening: boolean;
  /**
   * Changes the translated header only; the icon and the brand name keep their colours on either
   * background.
   */
  darkMode: boolean;
}

export const Logo = ({ isOpening, darkMode }: LogoProps) => (
  <View style={styles.line}>
    <QvIcon name={QvIcons.LogosKelvora} color="turquoiseDark" size="md" />
    {isOpening ? (
      <QvText type={textTypes.heading.h3SemiBold} color="turquoise">
        Kelvora
      </QvText>
    ) : (
      <QvText
        type={textTypes.heading.h3Regular}
        color={darkMode ? 'turquoiseLight' : 'gray900'}
        style={styles.text}
      >
        {loc.t('doctor_app_wrapped_2023_top_header')}
      </QvText>
    )}
  </View>
);

/**
 * Shrinking lets a long translation wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
