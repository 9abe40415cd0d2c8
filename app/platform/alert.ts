import { Alert, type AlertButton } from 'react-native';

let unanswered = 0;
const waiting: (() => void)[] = [];

export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
): void {
  unanswered += 1;
  const answer =
    (button: AlertButton) => (value?: string | { login: string; password: string }) => {
      button.onPress?.(value as never);
      unanswered -= 1;
      if (unanswered === 0) for (const go of waiting.splice(0)) go();
    };
  Alert.alert(
    title,
    message,
    buttons.map((button) => ({ ...button, onPress: answer(button) })),
  );
}

/**
 * The system keeps a question over whatever the app opens, which can't take it away: what the user didn't
 * ask for here waits for the answer.
 */
export function whenAlertsAreAnswered(go: () => void) {
  if (unanswered === 0) go();
  else waiting.push(go);
}
