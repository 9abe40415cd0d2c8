/*
 * Shows the options in a page sheet and hands the chosen value to `onChange`. `SelectList` keeps
 * the marked option in its own state: a press marks a row and either takes it at once or, with
 * `shouldConfirm`, may wait for the button below the list. Taking an option reports its value
 * first and then asks the parent to close, since visibility is a prop.
 */
import { useRef, useState } from 'react';
import { FlatList, StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { QvModalHeader } from '../headers/QvModalHeader';
import { ModalWindow } from '../ModalWindow';
import { palette } from '../palette';
import { QvButton } from '../QvButton';
import { QvDivider } from '../QvDivider';
import { ListKeys } from './ListKeys';
import { OPTION_HEIGHT, SelectFieldItem } from './SelectFieldItem';
import { findOption, type OptionExtractors } from './selectOptions';

interface SelectListProps<Option, Value> extends OptionExtractors<Option, Value> {
  options: readonly Option[];
  value?: Value;
  onChange: (value: Value) => void;
  /** Closes the list. */
  onGoBack: () => void;
  title?: string;
  subtitle?: string;
  shouldConfirm?: boolean;
}

export function SelectFieldModal<Option, Value>({
  isVisible,
  ...rest
}: SelectListProps<Option, Value> & { isVisible: boolean }) {
  return (
    <ModalWindow
      visible={isVisible}
      animationType="slide"
      presentationStyle="pageSheet"
      onRequestClose={rest.onGoBack}
    >
      <SelectList {...rest} />
    </ModalWindow>
  );
}

/**
 * The added 1 is for the divider between rows. The offsets rest on it: the row at index 5 starts
 * at 49 * 5 = 245.
 */
const ROW_HEIGHT = OPTION_HEIGHT + 1;
/** So that the list is seen to go on upwards. */
const ROWS_ABOVE_CHOSEN = 2;

/** Mounted anew at each opening, so that its mark starts from the current value. */
function SelectList<Option, Value>({
  options,
  value,
  onChange,
  onGoBack,
  title,
  subtitle,
  shouldConfirm = false,
  valueExtractor,
  labelExtractor,
  keyExtractor,
  renderOptionPrefix,
}: SelectListProps<Option, Value>) {
  // Stays undefined when no option has the value; then no row is marked and no confirm button
  // appears.
  const [marked, setMarked] = useState(() => findOption(options, value, valueExtractor));

  const list = useRef<FlatList<Option>>(null);
  // Fixed at mounting, so later marks don't change where the list opens. `indexOf` compares by
  // identity, which works because `marked` comes out of the same array.
  const [start] = useState(() => (marked === undefined ? 0 : options.indexOf(marked)));

  // With the chosen row at index 5 the list opens at index 3, offset 147; up to index 2 it stays
  // at the top. `getItemLayout` lets it jump to rows that haven't been rendered yet.
  function showChosen() {
    if (start <= ROWS_ABOVE_CHOSEN) return;
    list.current?.scrollToIndex({ index: start - ROWS_ABOVE_CHOSEN, animated: false });
  }

  function take(option: Option) {
    onChange(valueExtractor(option));
    onGoBack();
  }

  // Compares values, not objects, so the mark survives when `options` is rebuilt, and options with
  // equal values are marked together.
  const isMarked = (option: Option) =>
    marked !== undefined && valueExtractor(option) === valueExtractor(marked);

  // Without `shouldConfirm` each press settles the choice. With it, a press settles only for a
  // single option or on the row already marked, so a second press on the same row does what the
  // button does.
  function press(option: Option) {
    const isSettled = !shouldConfirm || options.length === 1 || isMarked(option);
    setMarked(option);
    if (isSettled) take(option);
  }

  // `start` equals the `testID` of the chosen row because both are the value as a string. Row keys
  // fall back from `keyExtractor` to the value and, where that is null or undefined, to the
  // position; a value of 0 still serves as a key.
  return (
    <SafeAreaView style={styles.page}>
      <StatusBar barStyle="dark-content" />
      <ListKeys start={String(value)}>
        <QvModalHeader title={title} subtitle={subtitle} align="left" onClose={onGoBack} />
        <FlatList
          ref={list}
          data={options}
          getItemLayout={(_, index) => ({
            length: ROW_HEIGHT,
            offset: ROW_HEIGHT * index,
            index,
          })}
          onLayout={showChosen}
          extraData={marked}
          keyExtractor={(option, position) =>
            keyExtractor?.(option) ?? String(valueExtractor(option) ?? position)
          }
          ItemSeparatorComponent={QvDivider}
          renderItem={({ item }) => (
            <SelectFieldItem
              label={labelExtractor(item)}
              isSelected={isMarked(item)}
              prefix={renderOptionPrefix?.(item)}
              onPress={() => press(item)}
              testID={String(valueExtractor(item))}
              accessibilityLabel={labelExtractor(item)}
            />
          )}
        />
        {shouldConfirm && marked !== undefined && (
          <View style={styles.confirm}>
            <QvButton
              variant="primary"
              size="lg"
              iconLeft="action-check"
              testID="submit-modal-button"
              onPress={() => take(marked)}
            >
              {labelExtractor(marked)}
            </QvButton>
          </View>
        )}
      </ListKeys>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.white },
  confirm: { marginHorizontal: 16, marginTop: 8, marginBottom: 40 },
});
