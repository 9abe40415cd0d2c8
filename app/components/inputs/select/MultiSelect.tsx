/*
 * Shows the saved choices in a field and lets the user change a copy of them in a modal list.
 * Opening copies `value` into `edited`, pressing a row changes only that copy, and saving hands it
 * to `onSave` and closes the list. Closing any other way tells the caller nothing. The component
 * doesn't keep what was saved: the field goes on showing `value` until the caller passes a new
 * one.
 */
import { type ReactNode, useState } from 'react';
import { FlatList } from 'react-native';

import { loc } from '@/core/localisation';
import { QvDivider } from '@/design-system/QvDivider';
import { QvLink } from '@/design-system/QvLink';
import { ListKeys } from '@/design-system/select/ListKeys';

import { Modal } from '../../modal/Modal';
import { ModalHeader } from '../../modal/ModalHeader';
import { useModalState } from '../../modal/useModalState';
import { InputButton, type InputButtonProps } from '../InputButton';
import { InputValue } from '../InputValue';
import { SelectItem } from './SelectItem';
import { SelectLoading } from './SelectLoading';

/** Which options are on; a missing one is off. */
type Choices = Readonly<Record<string, boolean>>;

export interface MultiSelectProps
  extends Omit<InputButtonProps, 'children' | 'hasCaret' | 'onPress' | 'isSmall'> {
  /** The label of each option by its key. */
  data: Readonly<Record<string, string>>;
  /**
   * Undefined shows the placeholder. An empty object counts as a value and goes to `renderValue`.
   */
  value?: Choices;
  onSave: (value: Choices) => void;
  renderValue: (value: Choices) => ReactNode;
  placeholder?: string;
  loading?: boolean;
}

/** Options that are switched on and off in a list and handed over when the user saves. */
export function MultiSelect({
  data,
  value,
  onSave,
  renderValue,
  placeholder = '',
  loading = false,
  ...button
}: MultiSelectProps) {
  const [isOpen, setOpen] = useModalState(false);
  const [edited, setEdited] = useState<Choices>(value ?? {});
  // Has to stay below the hooks: React needs the same hooks in each render, whether `loading` is
  // on or off.
  if (loading) return <SelectLoading />;

  const close = () => setOpen(false);
  function open() {
    // Copied anew at each opening, so changes left unsaved the last time are gone and a `value`
    // that has changed since is picked up.
    setEdited(value ?? {});
    setOpen(true);
  }
  function save() {
    onSave(edited);
    close();
  }

  // Switching an option off stores false and doesn't remove its key: `{ a: true }` becomes `{ a:
  // false }`, and a press on a missing `b` adds `b: true`. Keys of `value` that `data` lacks get
  // no row but stay in what is saved. The rows follow `Object.keys`, which puts keys that look
  // like whole numbers first, in rising order.
  return (
    <>
      <InputButton {...button} onPress={open}>
        {value ? renderValue(value) : <InputValue numberOfLines={1}>{placeholder}</InputValue>}
      </InputButton>
      <Modal responsive visible={isOpen} onRequestClose={close} label={button.label}>
        <ListKeys start={Object.keys(data)[0]}>
          <ModalHeader
            size="sm"
            onClose={close}
            renderLeft={
              <QvLink emphasis="medium" testID="save-button" onPress={save}>
                {loc.t('guardar')}
              </QvLink>
            }
          />
          <FlatList
            data={Object.keys(data)}
            extraData={edited}
            keyExtractor={(key) => key}
            ItemSeparatorComponent={QvDivider}
            renderItem={({ item: key }) => (
              <SelectItem
                accessibilityRole="checkbox"
                label={data[key]}
                testID={key}
                isSelected={edited[key] === true}
                onPress={() => setEdited({ ...edited, [key]: !edited[key] })}
              />
            )}
          />
        </ListKeys>
      </Modal>
    </>
  );
}
