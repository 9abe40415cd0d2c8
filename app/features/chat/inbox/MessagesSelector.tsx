/*
 * Shows the two lists as radio options on a card that floats over the conversations, and reports
 * the one pressed. It keeps no choice of its own: the mark follows listCategory, which the parent
 * changes in onChoose.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { getColorWithOpacity } from '@/design-system/colors';
import { palette } from '@/design-system/palette';
import { Roboto } from '@/design-system/ScaledText';
import { Touchable } from '@/design-system/Touchable';

import { categoryTitles } from './categories';
import type { ListCategory } from './queries';

interface MessagesSelectorProps {
  listCategory: ListCategory;
  /**
   * Called for the option already marked too, so the parent can close the card on any press.
   */
  onChoose: (category: ListCategory) => void;
}

/**
 * In the order shown. The const assertion keeps the categories as literals; as plain strings they
 * would fit neither categoryTitles nor onChoose.
 */
const options = [
  { category: 'Main', testID: 'conversation-message-selector-inbox-btn' },
  { category: 'Archived', testID: 'conversation-message-selector-done-btn' },
] as const;

/** The choice between the two lists, over the one on screen. */
export const MessagesSelector = ({ listCategory, onChoose }: MessagesSelectorProps) => (
  <View style={styles.card} testID="conversation-message-selector">
    {options.map(({ category, testID }) => {
      const isSelected = category === listCategory;
      return (
        <Touchable
          key={category}
          accessibilityRole="radio"
          aria-checked={isSelected}
          onPress={() => onChoose(category)}
          testID={testID}
        >
          <View style={styles.option}>
            <Roboto
              color={isSelected ? 'black' : 'gray600'}
              weight={isSelected ? 'semiBold' : 'regular'}
            >
              {loc.t(categoryTitles[category])}
            </Roboto>
          </View>
        </Touchable>
      );
    })}
  </View>
);

/**
 * Out of the flow, so opening the card doesn't push the list down. In a body 360 wide the insets
 * leave 328; from 432 on, the maximum of 400 holds, and the card stays at the left inset.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: 0,
    left: 16,
    right: 16,
    // As wide as a phone's window, not as a tablet's.
    maxWidth: 400,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.gray200,
    backgroundColor: palette.white,
    boxShadow: `0 4px 16px ${getColorWithOpacity('black', 0.16)}`,
  },
  option: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 16 },
});
