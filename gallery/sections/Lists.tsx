/*
 * Shows list rows, the select field and the bottom modal of the design system. The rows are fixed
 * pictures whose presses do nothing. The selects and the modal do work, each through a small
 * component that keeps its own state, so using one leaves the others alone.
 */
import { useState } from 'react';
import { SimpleAvatar } from '@/design-system/avatars/SimpleAvatar';
import { Switch } from '@/design-system/choices/Switch';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemRight } from '@/design-system/list/ListItemRight';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { Modal } from '@/design-system/Modal';
import { QvButton } from '@/design-system/QvButton';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { SelectField } from '@/design-system/select/SelectField';

import { Sample } from '../Sample';

const act = () => {};
/**
 * Forty options with ids 0 to 39, enough to make the list of a select scroll. Position 2 has a
 * long name, so that a row of two lines stands among rows of one.
 */
const places = Array.from({ length: 40 }, (_, position) => ({
  id: position,
  name:
    position === 2
      ? 'A practice whose name and street take two lines of text'
      : `Practice ${position}`,
}));

/**
 * The label doubles as testID, so two selects in this section need different labels.
 */
function Select(props: { label: string; shouldConfirm?: boolean; compact?: boolean }) {
  // Holds the id, not the whole place, as valueExtractor returns the id. Nothing chosen is
  // undefined, which keeps it apart from 0, the id of the first place.
  const [value, setValue] = useState<number>();
  return (
    <SelectField
      {...props}
      testID={props.label}
      options={places}
      value={value}
      onChange={setValue}
      valueExtractor={({ id }) => id}
      labelExtractor={({ name }) => name}
      renderOptionPrefix={() => <QvIcon name={QvIcons.LocationsPin} />}
    />
  );
}

/**
 * The modal doesn't close itself: it asks through onClose, and the state here decides.
 */
function BottomModal() {
  const [isVisible, setIsVisible] = useState(false);
  const close = () => setIsVisible(false);
  return (
    <>
      <QvButton onPress={() => setIsVisible(true)}>Open the sheet</QvButton>
      <Modal isVisible={isVisible} onClose={close}>
        <QvText style={{ padding: 16 }}>Swipe down or press beside the sheet to close it.</QvText>
      </Modal>
    </>
  );
}

/**
 * The switch in the third row has a fixed value and no handler. The last row has two places to
 * press, the row and the icon at its right, each with its own onPress.
 */
export function Lists() {
  return (
    <>
      <Sample title="Rows">
        <ListItem
          onPress={act}
          testID="row"
          renderRight={<ListItemRight icon={QvIcons.CaretCaretRight} />}
        >
          <ListItemTitle>Schedule</ListItemTitle>
        </ListItem>
        <QvDivider />
        <ListItem
          size="md"
          isActive
          onPress={act}
          renderLeft={<SimpleAvatar text="AB" />}
          renderRight={<ListItemRight label="09:30" icon={QvIcons.CaretCaretRight} />}
        >
          <ListItemTitle weight="semiBold">Amelia Brown, with a very long name</ListItemTitle>
          <ListItemSubtitle>First visit, and a subtitle that is cut as well</ListItemSubtitle>
        </ListItem>
        <QvDivider />
        <ListItem isActive={false} renderRight={<Switch accessibilityLabel="Online" value />}>
          <ListItemTitle>Online payment</ListItemTitle>
        </ListItem>
        <QvDivider />
        <ListItem
          onPress={act}
          renderRight={<ListItemRight icon={QvIcons.ActionBin} onPress={act} />}
        >
          <ListItemTitle>With a control of its own</ListItemTitle>
        </ListItem>
      </Sample>
      <Sample title="Select">
        <Select label="Place" />
        <Select label="Place to confirm" shouldConfirm compact={false} />
      </Sample>
      <Sample title="Bottom modal">
        <BottomModal />
      </Sample>
    </>
  );
}
