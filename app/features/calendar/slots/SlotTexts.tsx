/*
 * Sets a title and an optional subtitle, one line each, for the cards of visits, blocks, holidays
 * and reminders. Both lines share the colour and the strike-through.
 */
import { StyleSheet, View } from 'react-native';

import type { ColorValue } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

interface SlotTextsProps {
  title: string;
  subtitle?: string;
  color?: ColorValue;
  isStruckThrough?: boolean;
}

/** The two lines of an event's card. */
export function SlotTexts({
  title,
  subtitle = '',
  color = 'black',
  isStruckThrough = false,
}: SlotTextsProps) {
  // Without the strike-through this is `false`, which React Native ignores as a style.
  const style = isStruckThrough && styles.struckThrough;
  return (
    <View style={styles.texts}>
      <QvText type={textTypes.body.smallMedium} color={color} numberOfLines={1} style={style}>
        {title}
      </QvText>
      {subtitle !== '' && (
        <QvText type={textTypes.body.xSmallRegular} color={color} numberOfLines={1} style={style}>
          {subtitle}
        </QvText>
      )}
    </View>
  );
}

/**
 * The lines are centred in height, so a title without a subtitle sits in the middle of the card.
 */
const styles = StyleSheet.create({
  texts: { flex: 1, justifyContent: 'center' },
  struckThrough: { textDecorationLine: 'line-through' },
});
