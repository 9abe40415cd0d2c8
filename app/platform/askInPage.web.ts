import type { AlertButton } from 'react-native';

const FONT = '16px/24px Roboto, sans-serif';
/** Browsers keep it off the page's edges, as long as nothing else limits its width. */
const DIALOG = `box-sizing: border-box; width: 360px; padding: 24px; border: 0; border-radius: 12px; font: ${FONT}`;
const BUTTON = `display: block; width: 100%; min-height: 44px; margin-top: 8px; border: 0; border-radius: 4px; font: ${FONT}; cursor: pointer`;

function createText(tag: string, text: string, style: string) {
  const element = document.createElement(tag);
  element.textContent = text;
  element.style.cssText = style;
  return element;
}

/** A question with as many answers as needed. The Escape key closes it without any. */
export function askInPage(title: string, message: string, buttons: AlertButton[]) {
  const dialog = createText('dialog', '', DIALOG) as HTMLDialogElement;
  dialog.setAttribute('aria-label', title);
  dialog.append(
    createText('strong', title, 'display: block; margin-bottom: 8px'),
    createText('span', message, 'display: block; margin-bottom: 16px'),
    ...buttons.map(({ text = '', onPress }) => {
      const button = createText('button', text, BUTTON);
      button.addEventListener('click', () => {
        dialog.close();
        onPress?.();
      });
      return button;
    }),
  );
  dialog.addEventListener('close', () => dialog.remove());
  document.body.append(dialog);
  dialog.showModal();
}
