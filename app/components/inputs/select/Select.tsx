/*
 * Shows the record that `value` points to in a field, and opens a `SelectModal` to pick another.
 * The only state is whether the list is open; the chosen record is looked up in `data` at each
 * render. A pick travels from the modal through `onChange` to the caller, who has to pass the new
 * `value` back for the field to change.
 */
import type { ComponentType, ReactElement, ReactNode } from 'react';

import { useModalState } from '../../modal/useModalState';
import { InputButton, type InputButtonProps } from '../InputButton';
import { InputValue } from '../InputValue';
import { SelectLoading } from './SelectLoading';
import { SelectModal } from './SelectModal';
import { type DefaultField, findRecord, type RecordReading } from './selectRecords';

/**
 * The flag travels with the record, so that `renderValue` gets both in one argument.
 */
type InInput<Item> = Item & { hideSubtitleInInput?: boolean };

export interface SelectProps<Item extends object, Field extends keyof Item = DefaultField<Item>>
  extends RecordReading<Item, Field>,
    Omit<InputButtonProps, 'children' | 'hasCaret'> {
  /** Draws the chosen record in the field. */
  renderValue?: (item: InInput<Item>) => ReactNode;
  placeholder?: string | (() => ReactNode) | ReactElement;
  /**
   * Gets the content of `itemValueField`, not the whole record.
   */
  onChange?: (value: Item[Field]) => void;
  /** Takes the place of opening the list. */
  onPress?: () => void;
  loading?: boolean;
  onSearchChange?: (text: string) => void;
  EmptySelectorListComponent?: ComponentType | ReactElement;
  hideSubtitleInInput?: boolean;
}

/** One record out of a list. */
export function Select<Item extends object, Field extends keyof Item = DefaultField<Item>>({
  data = [],
  value,
  itemValueField = 'id' as Field,
  itemLabelField,
  fallbackItemLabelField,
  labelExtractor,
  renderValue,
  placeholder = '',
  onChange,
  onPress,
  loading = false,
  onSearchChange,
  EmptySelectorListComponent,
  hideSubtitleInInput,
  ...button
}: SelectProps<Item, Field>) {
  const [isOpen, setOpen] = useModalState(false);
  // Stands after the hook, which has to run in each render. While loading, neither the field nor
  // the list is there.
  if (loading) return <SelectLoading />;

  // Searched in the `data` of this very render. Where the caller narrows `data` to what a search
  // finds, the record can drop out of it, which is why `SelectModal` resets the search when it
  // closes.
  const chosen = value ? findRecord(data, value, itemValueField) : undefined;

  // With an `onPress` from the caller nothing here opens the list. The record is spread into a new
  // object for `renderValue`, so adding the flag leaves the one in `data` unchanged.
  return (
    <>
      <InputButton {...button} onPress={onPress ?? (() => setOpen(true))}>
        {chosen ? renderValue?.({ ...chosen, hideSubtitleInInput }) : drawPlaceholder(placeholder)}
      </InputButton>
      <SelectModal
        visible={isOpen}
        data={data}
        value={value}
        itemValueField={itemValueField}
        itemLabelField={itemLabelField}
        fallbackItemLabelField={fallbackItemLabelField}
        labelExtractor={labelExtractor}
        onChange={onChange}
        onGoBack={() => setOpen(false)}
        onSearchChange={onSearchChange}
        ListEmptyComponent={EmptySelectorListComponent}
      />
    </>
  );
}

/**
 * A function is called right here as part of the render, not mounted as a component. An element is
 * returned as it is, and only plain text needs `InputValue` around it.
 */
function drawPlaceholder(placeholder: string | (() => ReactNode) | ReactElement): ReactNode {
  if (typeof placeholder === 'function') return placeholder();
  if (typeof placeholder !== 'string') return placeholder;
  return <InputValue numberOfLines={1}>{placeholder}</InputValue>;
}
