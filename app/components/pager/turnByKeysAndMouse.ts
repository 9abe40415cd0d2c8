/** For the view around a pager: phones have neither. */
export const turnByKeysAndMouse = (_turnBy: (step: 1 | -1) => void): object => ({});
