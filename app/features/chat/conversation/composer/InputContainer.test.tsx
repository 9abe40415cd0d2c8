/*
 * Checks that typing doesn't wipe out a message given back to the input at the same moment.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { openUnsent } from '../../unsent';
import { InputContainer } from './InputContainer';

const PATIENT = 1003;

test.each([
  ['before the field has drawn it', false],
  ['after that, as phones tell of it', true],
])('a message that comes back outlasts a key pressed at that moment and told %s', (_, isLate) => {
  const unsent = openUnsent(PATIENT);
  unsent.change({ text: 'First', outgoing: [] });
  const [first] = unsent.take();
  render(<InputContainer patientId={PATIENT} onSend={jest.fn()} onTyping={jest.fn()} />);
  const input = screen.getByTestId('message-input');
  fireEvent.changeText(input, 'N');
  // The handler of the drawing that showed 'N'. Called after giveBack but within the same act, it
  // still holds that text.
  const { onChangeText } = input.props;
  act(() => {
    unsent.giveBack(first?.id ?? 0);
    if (!isLate) onChangeText('Ne');
  });
  // By now the field shows the returned text, yet the phone reports 'Ne'.
  if (isLate) fireEvent.changeText(input, 'Ne');
  expect(input).toHaveDisplayValue('First\nNe');
  fireEvent.changeText(input, 'First\nNext');
  expect(input).toHaveDisplayValue('First\nNext');
});
