/** For the view around choices of which one holds: phones have no keys to walk through them with. */
export const arrowKeys = (_role: 'radio' | 'tab'): object => ({});
