/*
 * Checks Modal together with useModalState: a press while the modal is visible has to mount its
 * content anew, which the count of `onMount` calls shows.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';

import { QvText } from '@/design-system/QvText';

import { Modal } from './Modal';
import { useModalState } from './useModalState';

const onMount = jest.fn();

function Content() {
  useEffect(onMount, []);
  return <QvText>content</QvText>;
}

function Page() {
  const [visible, setModal] = useModalState();
  return (
    <>
      <QvText onPress={() => setModal(true)}>open</QvText>
      <Modal visible={visible}>
        <Content />
      </Modal>
    </>
  );
}

test('opened again while visible, a modal is still there, with fresh content', () => {
  render(<Page />);
  fireEvent.press(screen.getByText('open'));
  expect(onMount).toHaveBeenCalledTimes(1);
  // `setModal(true)` now hides the modal first, and an effect shows it again; the second opening
  // changes the key around the content.
  fireEvent.press(screen.getByText('open'));
  expect(onMount).toHaveBeenCalledTimes(2);
  expect(screen.getByText('content')).toBeOnTheScreen();
});
