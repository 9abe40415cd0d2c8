/** Phones have the app's font at hand in their web views. */
export const editorFont = '';
