/*
 * Exercises the single and the multiple select through what a user sees and presses, and checks
 * the arithmetic of the row layout by itself. The tests of the single select start from the
 * `select` helper, whose properties each can override. `onChange` is shared and not cleared here,
 * so the assertions look at its last call.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { MultiSelect } from './MultiSelect';
import { layOutRows } from './rowLayout';
import { Select, type SelectProps } from './Select';
import { SelectValueItem } from './SelectValueItem';

interface Episode {
  id?: number;
  name: string;
  title?: string;
  other?: string;
}

/**
 * One record has no id, one has the falsy id 0, and one has an empty name, so that its row is
 * labelled from `other` while the field shows its `title`.
 */
const episodes: Episode[] = [
  { name: 'Clear filter' },
  { id: 0, name: 'None' },
  { id: 3, name: '', other: 'Three', title: 'Third' },
];

const onChange = jest.fn();
const press = (id: string) => fireEvent.press(screen.getByTestId(id));
const ticked = () => screen.queryAllByTestId('action-check').length;

function select(props: Partial<SelectProps<Episode>>) {
  return (
    <Select
      testID="field"
      data={episodes}
      renderValue={SelectValueItem}
      placeholder="Choose"
      fallbackItemLabelField="other"
      onChange={onChange}
      {...props}
    />
  );
}

test('the field shows the chosen record, the list its mark; a press picks and closes', () => {
  const { rerender } = render(select({ value: 3 }));
  expect(screen.getByText('Third')).toBeTruthy();
  press('field');
  expect(ticked()).toBe(1);
  fireEvent.press(screen.getByText('Three'));
  expect(onChange).toHaveBeenLastCalledWith(3);

  rerender(select({ value: 0 }));
  // With 0 the list still ticks a row, though the field shows its placeholder.
  expect(screen.getByText('Choose')).toBeTruthy();
  press('field');
  expect(ticked()).toBe(1);
  // The record without an id gets this test id, and its press hands on undefined.
  press('undefined');
  expect(onChange).toHaveBeenLastCalledWith(undefined);

  // Values are compared strictly: the string '3' doesn't find the record with the number 3.
  rerender(select({ value: '3' as never }));
  expect(screen.getByText('Choose')).toBeTruthy();
});

test('a closed list takes its search back, so that nothing stays narrowed', () => {
  const onSearchChange = jest.fn();
  render(select({ onSearchChange }));
  press('field');
  fireEvent.changeText(screen.getByTestId('search-box-text'), 'Thr');
  press('header-close-button');
  press('field');
  press('header-close-button');
  // The second closing adds no call, as nothing was typed after the reopening.
  expect(onSearchChange.mock.calls).toEqual([['Thr'], ['']]);
});

test('several choices are handed over when saved and forgotten when closed', () => {
  const onSave = jest.fn();
  render(
    <MultiSelect
      testID="field"
      data={{ mon: 'Monday', tue: 'Tuesday' }}
      value={{ mon: true, sun: true }}
      onSave={onSave}
      renderValue={(value) => <Text>{Object.keys(value).join()}</Text>}
    />,
  );
  press('field');
  press('mon');
  press('header-close-button');
  press('field');
  // The first press on `mon` was dropped on closing, so it is ticked again; `sun` has no row to
  // tick.
  expect(ticked()).toBe(1);
  press('tue');
  press('tue');
  press('save-button');
  // A choice switched on and off again stays as false, and `sun` is kept though the data doesn't
  // list it.
  expect(onSave.mock.calls).toEqual([[{ mon: true, sun: true, tue: false }]]);
});

test('the rows of a list leave no gap, in which a long one would open blank', () => {
  const layOut = layOutRows([{}, { subtitle: 'Madrid' }, {}]);
  // The rows are 57, 73 and 57 long, so they end at 57, 130 and 187; the second and third must
  // start at 57 and 130.
  const ends = [0, 1, 2].map((index) => layOut(null, index)).map((row) => row.offset + row.length);
  expect([layOut(null, 1).offset, layOut(null, 2).offset]).toEqual(ends.slice(0, 2));
});
