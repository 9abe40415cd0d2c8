/*
 * Styles for a card laid out as a row; the free look's border of 1 and padding of 7 add up to the
 * card's 8.
 */
import { StyleSheet } from 'react-native';

import { palette } from '@/design-system/palette';

export const cardStyles = StyleSheet.create({
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginRight: 7,
    paddingLeft: 8,
    borderRadius: 4,
  },
  gray: { backgroundColor: palette.gray300 },
  free: {
    paddingLeft: 7,
    borderWidth: 1,
    borderColor: palette.gray300,
    backgroundColor: palette.white,
  },
});
