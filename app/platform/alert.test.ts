/*
 * Checks that work held back by an open question stays held when the answer opens another one.
 */
import { Alert } from 'react-native';

import { showAlert, whenAlertsAreAnswered } from './alert';

test('what comes from outside waits until the last question is answered', () => {
  const shown = jest.spyOn(Alert, 'alert').mockImplementation();
  const press = (question: number) => shown.mock.calls[question]?.[2]?.[0]?.onPress?.();
  const open = jest.fn();
  const ask = (text: string) =>
    showAlert(text, '', [{ text: 'Yes', onPress: () => showAlert('Done') }]);

  ask('Delete?');
  whenAlertsAreAnswered(open);
  // Answering opens the second question before the first stops counting: the count goes 1, 2, 1,
  // without touching 0.
  press(0);
  expect(open).not.toHaveBeenCalled();
  press(1);
  expect(open).toHaveBeenCalledTimes(1);
});
