/*
 * Draws a small calendar page from plain views, without an image asset: a rounded backdrop, a blue
 * head with two rings, and a grid of dots taken from DAYS. It has no props or state, so a change
 * of the picture is a change of the colour list or of the styles.
 */
import { StyleSheet, View } from 'react-native';

import { getColorWithOpacity } from '@/design-system/colors';
import { type ColorName, palette } from '@/design-system/palette';

/**
 * Four dots make a row: the page's 104 less twice 12 of padding leaves 80, four dots with three
 * gaps take 78, and a fifth would need 100. Twelve entries thus fill three rows. The undefined one
 * is still drawn, without a colour, and keeps the first cell blank; leaving it out would shift the
 * other dots.
 */
const DAYS: (ColorName | undefined)[] = [
  undefined,
  'turquoise',
  'gray300',
  'blue',
  'gray300',
  'yellow',
  'gray300',
  'gray300',
  'purple',
  'gray300',
  'turquoise',
  'gray300',
];

/** A calendar page with coloured days. */
export function EmptyIllustration() {
  return (
    <View style={styles.background}>
      <View style={styles.page}>
        <View style={styles.head}>
          <View style={styles.ring} />
          <View style={styles.ring} />
        </View>
        <View style={styles.days}>
          {DAYS.map((color, day) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the days never change
            <View key={day} style={[styles.day, color && { backgroundColor: palette[color] }]} />
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  background: {
    width: 172,
    height: 168,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 76,
    borderTopRightRadius: 58,
    borderBottomRightRadius: 80,
    borderBottomLeftRadius: 48,
    backgroundColor: palette.blueLight,
  },
  page: {
    width: 104,
    borderRadius: 10,
    backgroundColor: palette.white,
    boxShadow: `0 4px 12px ${getColorWithOpacity('gray900', 0.12)}`,
  },
  head: {
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: palette.blue,
  },
  ring: { width: 6, height: 12, borderRadius: 3, backgroundColor: palette.white },
  days: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 12 },
  day: { width: 12, height: 12, borderRadius: 6 },
});
