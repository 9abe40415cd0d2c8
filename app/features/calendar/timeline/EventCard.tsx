import { createContext, type ReactNode, useContext } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { ColorValue } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { ContentInView } from './ContentInView';

/** Of the title's text, and above and below it, in px. */
const LINE_HEIGHT = textTypes.body.xSmallRegular.style.lineHeight;
const PADDING = 3;

/** How many lines of its title a card shows whole; even the smallest has room for one. */
export const countLines = (height: number) =>
  Math.max(1, Math.floor((height - 2 * PADDING) / LINE_HEIGHT));

export const TitleLines = createContext(1);

interface EventCardProps {
  title: string;
  color?: ColorValue;
  /** Cancelled or done. */
  isStruckThrough?: boolean;
  style: ViewStyle;
  icon?: ReactNode;
  marks?: ReactNode;
  testID?: string;
}

/** An event on the grid, which takes the presses. However small, its title begins at the top left. */
export function EventCard({
  title,
  color = 'black',
  isStruckThrough = false,
  style,
  icon,
  marks,
  testID,
}: EventCardProps) {
  return (
    <View testID={testID} style={[styles.card, style]}>
      <ContentInView>
        <View style={styles.heading}>
          {icon}
          <QvText
            type={textTypes.body.xSmallRegular}
            color={color}
            numberOfLines={useContext(TitleLines)}
            style={[styles.title, isStruckThrough && styles.struckThrough]}
          >
            {title}
          </QvText>
        </View>
        {marks && (
          <View style={styles.rest}>
            <View style={styles.spacer} />
            <View style={styles.marks}>{marks}</View>
          </View>
        )}
      </ContentInView>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    gap: 2,
    paddingHorizontal: 4,
    paddingVertical: PADDING,
    borderRadius: 4,
    overflow: 'hidden',
  },
  // Marks that don't fit below the title wrap out of sight instead of showing half.
  rest: { flex: 1, flexDirection: 'column', flexWrap: 'wrap', overflow: 'hidden' },
  spacer: { width: '100%', height: 1 },
  marks: { width: '100%', height: 16 },
  heading: { flexDirection: 'row', gap: 4 },
  // In a browser a text of several lines is else as wide as its longest word.
  title: { flexShrink: 1, minWidth: 0 },
  struckThrough: { textDecorationLine: 'line-through' },
});
