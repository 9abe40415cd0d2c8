import type { AlertButton } from 'react-native';

import { askInPage } from './askInPage.web';

/** The browser's own questions have one button or two; of two, the one styled "cancel" is the way out. */
export function showAlert(title: string, message = '', buttons: AlertButton[] = []): void {
  if (buttons.length > 2) {
    askInPage(title, message, buttons);
    return;
  }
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

/** With their own questions browsers hold up the whole page. */
export function whenAlertsAreAnswered(go: () => void) {
  const question = document.querySelector('dialog[open]');
  if (question) question.addEventListener('close', () => go());
  else go();
}
