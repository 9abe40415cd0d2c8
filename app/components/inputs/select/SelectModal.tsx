/*
 * Lists records in a modal, marks the chosen one and reports the one that is pressed.
 * `SelectModal` owns the frame, the search box and the closing, while `RecordList` draws the rows
 * and scrolls to the chosen one; they share the list's ref, so that a search can scroll it as
 * well. Nothing is filtered here: the search text goes to the caller, who answers with other
 * `data`. Picking a row calls `onChange` and then closes the same way as the header does.
 */
import { type ComponentType, type ReactElement, type RefObject, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvDivider } from '@/design-system/QvDivider';
import { WorkSans } from '@/design-system/ScaledText';
import { ListKeys } from '@/design-system/select/ListKeys';

import { Modal } from '../../modal/Modal';
import { ModalHeader } from '../../modal/ModalHeader';
import { TextField } from '../TextField';
import { layOutRows } from './rowLayout';
import { SelectItem } from './SelectItem';
import {
  asDisplay,
  type DefaultField,
  findRecord,
  type RecordReading,
  readField,
} from './selectRecords';

interface SelectModalProps<Item extends object, Field extends keyof Item>
  extends RecordReading<Item, Field> {
  visible?: boolean;
  onChange?: (value: Item[Field]) => void;
  /** Closes the list. */
  onGoBack?: () => void;
  /** Shows a search box; what it finds is up to the caller, who changes `data`. */
  onSearchChange?: (text: string) => void;
  ListEmptyComponent?: ComponentType | ReactElement;
}

export function SelectModal<Item extends object, Field extends keyof Item = DefaultField<Item>>({
  visible = false,
  onGoBack,
  onSearchChange,
  ...records
}: SelectModalProps<Item, Field>) {
  const list = useRef<FlatList>(null);

  // A ref, since the text is only read when the list closes and a change needs no new render.
  const searched = useRef('');

  // Goes back to the top first, because the results would otherwise show from wherever the former
  // list had been scrolled to.
  function search(text: string) {
    searched.current = text;
    list.current?.scrollToOffset({ offset: 0, animated: false });
    onSearchChange?.(text);
  }

  // The header, the modal's own request and a picked row all end here, so none of these ways
  // leaves a search behind. Without a search the caller isn't bothered with an empty one.
  function close() {
    // The box is empty at the next opening, and the field needs the chosen record all along.
    if (searched.current) search('');
    onGoBack?.();
  }

  return (
    <Modal responsive visible={visible} onRequestClose={close}>
      <ListKeys start={String(records.value)}>
        <ModalHeader
          align="left"
          size="md"
          onClose={close}
          renderLeft={null}
          renderContent={
            <WorkSans size="xl" accessibilityRole="header">
              {loc.t('choose_one')}
            </WorkSans>
          }
        />
        {onSearchChange && (
          <View testID="search-box-wrapper" style={styles.search}>
            <TextField
              clearable
              accessible
              iconName="action-search"
              testID="search-box-text"
              accessibilityLabel="select-search"
              placeholder="Search your testvorta env..."
              onChangeText={search}
            />
          </View>
        )}
        <RecordList {...records} onGoBack={close} listRef={list} />
      </ListKeys>
    </Modal>
  );
}

/**
 * Has the shape of a `labelExtractor`, so it can stand in when the caller gives none. The cast is
 * a promise only: the field isn't checked for being text.
 */
const readLabel = (item: object, field?: string) => readField(item, field) as string;

/** So that the list is seen to go on upwards. */
const ROWS_ABOVE_CHOSEN = 2;

function RecordList<Item extends object, Field extends keyof Item>({
  data = [],
  value,
  itemValueField = 'id' as Field,
  itemLabelField = 'name',
  fallbackItemLabelField,
  labelExtractor = readLabel,
  onChange,
  onGoBack,
  ListEmptyComponent,
  listRef,
}: SelectModalProps<Item, Field> & { listRef: RefObject<FlatList | null> }) {
  const chosen = findRecord(data, value, itemValueField);
  // Keeps the index from the first render. Picking a record or searching later changes `chosen`
  // but not the row that `showChosen` aims at.
  const [start] = useState(chosen ? data.indexOf(chosen) : 0);

  // Not `initialScrollIndex`: a list that fits can't scroll, and would never draw the rows above it.
  function showChosen() {
    // With the chosen record at index 10 the list starts at row 8, leaving rows 8 and 9 above it.
    // Up to index 2 the record is near enough to the top, and there is nothing to scroll.
    if (start <= ROWS_ABOVE_CHOSEN) return;
    listRef.current?.scrollToIndex({ index: start - ROWS_ABOVE_CHOSEN, animated: false });
  }

  // `getItemLayout` lets the list jump to rows that it hasn't drawn yet, which `scrollToIndex`
  // can't do by itself. The label falls back to the second field when the first gives nothing.
  // Rows are compared by their value field and not by identity, and without a chosen record none
  // is marked, even if a row's field is undefined.
  return (
    <FlatList
      ref={listRef}
      data={data}
      extraData={chosen}
      getItemLayout={layOutRows(data)}
      onLayout={showChosen}
      keyboardShouldPersistTaps="handled"
      keyExtractor={(item) => String(item[itemValueField])}
      ItemSeparatorComponent={QvDivider}
      ListEmptyComponent={ListEmptyComponent}
      renderItem={({ item }) => (
        <SelectItem
          testID={String(item[itemValueField])}
          label={labelExtractor(item, itemLabelField) || readLabel(item, fallbackItemLabelField)}
          isSelected={chosen !== undefined && item[itemValueField] === chosen[itemValueField]}
          item={asDisplay(item)}
          onPress={() => {
            // The caller hears of the pick first. `onGoBack` is the modal's `close`, which may
            // then reset the search and so change `data`.
            onChange?.(item[itemValueField]);
            onGoBack?.();
          }}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: 16, marginBottom: 16, backgroundColor: palette.white },
});
