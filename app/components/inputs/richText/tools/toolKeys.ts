/** Phones have no keys to walk through the tools with, and a pressed tool leaves the text its focus. */
export const createToolKeys = (_focusText: () => void): object => ({});

export const toolTabIndex = undefined;
