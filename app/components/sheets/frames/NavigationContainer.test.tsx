/*
 * Tests which props a view gets from NavigationContainer when the same name comes from two
 * sources. Pressing the first view switches to the second with an onPick of its own, while
 * globalParams carries an undefined onPick and a changing loading.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { QvText } from '@/design-system/QvText';

import { NavigationContainer, type SwitchView } from './NavigationContainer';

interface ViewProps {
  switchView: SwitchView;
  onPick?: () => void;
  loading?: boolean;
}

const Form = ({ switchView, loading }: ViewProps) => (
  <QvText onPress={() => switchView('PATIENTS', { onPick })}>
    {loading ? 'form, loading' : 'form'}
  </QvText>
);
const Patients = ({ onPick, loading }: ViewProps) => (
  <QvText onPress={onPick}>{loading ? 'patients, loading' : 'patients'}</QvText>
);
const views = [
  { name: 'FORM', component: Form },
  { name: 'PATIENTS', component: Patients },
];
const onPick = jest.fn();

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a view keeps what it was switched to with, while its parent hands down new values', () => {
  const draw = (loading: boolean) => (
    <NavigationContainer views={views} globalParams={{ loading, onPick: undefined }} />
  );
  const { rerender } = render(draw(false));
  // The switch parameters are spread after globalParams, so the undefined onPick there doesn't
  // hide the mock.
  fireEvent.press(screen.getByText('form'));
  // Covers the whole switch: 160 ms out, 10 ms pause, 160 ms in, 330 ms in all.
  act(() => jest.advanceTimersByTime(500));
  rerender(draw(true));
  fireEvent.press(screen.getByText('patients, loading'));
  expect(onPick).toHaveBeenCalledTimes(1);
});
