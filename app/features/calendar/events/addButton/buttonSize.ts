/** Of the add button and of its menu's circles, in px. */
export const BUTTON_SIZE = 56;
