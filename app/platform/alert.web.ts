import type { AlertButton } from 'react-native';

/** Browsers offer one button or two; of two, the one styled "cancel" is the way out. */
export function showAlert(title: string, message = '', buttons: AlertButton[] = []): void {
  const text = [title, message].filter(Boolean).join('\n\n');
  if (buttons.length < 2) {
    window.alert(text);
    buttons[0]?.onPress?.();
    return;
  }
  const cancel = buttons.find((button) => button.style === 'cancel') ?? buttons[0];
  const confirm = buttons.find((button) => button !== cancel);
  (window.confirm(text) ? confirm : cancel)?.onPress?.();
}

/** Browsers hold up the whole page until a question is answered. */
export const whenAlertsAreAnswered = (go: () => void) => go();
