import { createContext, type ReactNode, useContext } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { ColorValue } from '@/design-system/palette';

import { CardTitle, getWriting } from './CardTitle';
import { ContentInView } from './ContentInView';

/** In px; a later event can cover the card's end. */
export const CardSize = createContext({ width: 0, height: 0, coveredHeight: 0 });

/** Beside and above the title, in px. */
const PADDING = { wrapped: [4, 3], cut: [2, 1], upright: [0, 2] } as const;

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
  const { width, height, coveredHeight } = useContext(CardSize);
  const writing = getWriting({ width, height });
  const [paddingHorizontal, paddingTop] = PADDING[writing];
  const paddingBottom = paddingTop + coveredHeight;
  return (
    <View
      testID={testID}
      style={[styles.card, { paddingHorizontal, paddingTop, paddingBottom }, style]}
    >
      <ContentInView>
        <View style={writing === 'wrapped' && styles.heading}>
          {icon}
          <CardTitle
            text={title}
            color={color}
            isStruckThrough={isStruckThrough}
            writing={writing}
            size={{
              width: width - 2 * paddingHorizontal,
              height: height - paddingTop - paddingBottom,
            }}
          />
        </View>
        {marks && writing !== 'upright' && (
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
    borderRadius: 4,
    overflow: 'hidden',
  },
  // Marks that don't fit below the title wrap out of sight instead of showing half.
  rest: { flex: 1, flexDirection: 'column', flexWrap: 'wrap', overflow: 'hidden' },
  spacer: { width: '100%', height: 1 },
  marks: { width: '100%', height: 16 },
  heading: { flexDirection: 'row', gap: 4 },
});
