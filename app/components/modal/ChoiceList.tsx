/*
 * Draws the choices as rows under an optional title and message, in a see-through window over a
 * dimmed backdrop. It keeps no state: `visible` comes from the parent, and the ways out lead to
 * `onPress` with an index into `options`. Closing is up to the parent, which has to clear
 * `visible` in answer.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Backdrop } from '@/design-system/Backdrop';
import { getColorWithOpacity } from '@/design-system/colors';
import { ModalWindow } from '@/design-system/ModalWindow';
import { palette } from '@/design-system/palette';
import { QvDivider } from '@/design-system/QvDivider';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { textTypes } from '@/design-system/typography';

import type { ChoiceListProps } from './choiceListProps';

/** The choices at the bottom of the window, where the platform has no list of its own. */
export function ChoiceList({
  visible,
  title,
  message,
  options,
  cancelButtonIndex,
  destructiveButtonIndex,
  onPress,
}: ChoiceListProps) {
  // The back action and a tap on the backdrop answer as the cancel row does, so the parent handles
  // one kind of dismissal.
  const cancel = () => onPress(cancelButtonIndex);
  // The divider sets the cancel row apart from what is above it. A `destructiveButtonIndex` of -1
  // equals no row's index, so then none is red.
  return (
    <ModalWindow isSheet transparent visible={visible} animationType="fade" onRequestClose={cancel}>
      <View style={styles.layer}>
        <Backdrop onPress={cancel} style={styles.backdrop} />
        <SafeAreaView edges={['bottom']} style={styles.list}>
          {(title || message) && (
            <View style={styles.title}>
              {title && (
                <QvText
                  type={textTypes.body.smallMedium}
                  color="gray600"
                  accessibilityRole="header"
                >
                  {title}
                </QvText>
              )}
              {message && (
                <QvText type={textTypes.body.smallRegular} color="gray600">
                  {message}
                </QvText>
              )}
            </View>
          )}
          {options.map((option, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two options may read the same
            <View key={index}>
              {index === cancelButtonIndex && <QvDivider />}
              <Touchable hasInnerRing onPress={() => onPress(index)} style={styles.option}>
                <QvText
                  color={index === destructiveButtonIndex ? 'red' : 'gray900'}
                  numberOfLines={2}
                >
                  {option}
                </QvText>
              </Touchable>
            </View>
          ))}
        </SafeAreaView>
      </View>
    </ModalWindow>
  );
}

/**
 * The backdrop fills the layer and is drawn before the list, which therefore lies on top. In a
 * window 800 wide the list stops at 496 and is centred, with 152 left on either side.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  backdrop: {
    ...StyleSheet.absoluteFill,
    backgroundColor: getColorWithOpacity(palette.black, 0.4),
  },
  list: {
    width: '100%',
    maxWidth: 496,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    paddingVertical: 8,
    backgroundColor: palette.white,
  },
  title: { paddingHorizontal: 16, paddingVertical: 12 },
  option: { minHeight: 52, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 8 },
});
