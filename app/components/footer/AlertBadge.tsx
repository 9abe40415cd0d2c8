/*
 * Draws a red badge as a dot, a count or a given text. A small badge stays a dot whatever the
 * count, and `getCounterFormatted` lets `badgeText` win over the number. The offsets count from
 * the parent's edges, so a negative one pushes the badge outwards.
 */
import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';

import { getCounterFormatted } from './getCounterFormatted';

/**
 * A count of 99 shows as "99", while 100 and 250 both show as "+100".
 */
const HIGHEST_COUNT = 100;

interface AlertBadgeProps {
  counter?: number;
  /** Shown instead of the count. */
  badgeText?: string;
  /** A dot without text. */
  isSmall?: boolean;
  top?: number;
  right?: number;
}

/** Drawn over the corner of what it stands in. */
export function AlertBadge({
  counter = 0,
  badgeText = '',
  isSmall = false,
  top = 0,
  right = 0,
}: AlertBadgeProps) {
  // A dot is drawn even at a count of 0, so its owner must leave the badge out when there is
  // nothing to tell.
  if (counter <= 0 && !badgeText && !isSmall) return null;
  return (
    <View style={[styles.badge, isSmall ? styles.dot : styles.pill, { top, right }]}>
      {!isSmall && (
        <QvText type={null} color="white" style={styles.text}>
          {getCounterFormatted(counter, HIGHEST_COUNT, false, badgeText)}
        </QvText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.red,
  },
  pill: { minWidth: 16, minHeight: 16, borderRadius: 8, paddingHorizontal: 3 },
  dot: { minWidth: 8, minHeight: 8, borderRadius: 4 },
  text: { fontSize: 10 },
});
