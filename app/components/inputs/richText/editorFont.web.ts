const regular: string = require('@/assets/fonts/Roboto.ttf');
const bold: string = require('@/assets/fonts/Roboto-Bold.ttf');

/** A page within the page has none of the fonts around it. */
export const editorFont = `
  @font-face { font-family: Roboto; src: url(${regular}); }
  @font-face { font-family: Roboto; src: url(${bold}); font-weight: bold; }
`;
