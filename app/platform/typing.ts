import { Keyboard } from 'react-native';

/** Whether the user is in the middle of a text, wherever it is. */
export const isTyping = () => Keyboard.isVisible();
