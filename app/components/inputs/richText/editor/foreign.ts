import createDOMPurify from 'dompurify';

import { takeWordLists } from './wordLists';

const FORMATS =
  'a b blockquote br code col colgroup caption del div em h1 h2 h3 h4 h5 h6 hr i img input label li mark ol ' +
  'p pre s strike strong sub sup table tbody td tfoot th thead tr u ul';

/** HTML has no tabs, but columns have to stay apart. */
export const TAB = '\u00a0\u00a0\u00a0 ';

const cleaner = createDOMPurify(window);
// The pictures of word processors are files of another computer.
cleaner.addHook('afterSanitizeAttributes', (element) => {
  if (element.matches('img:not([src])')) element.remove();
});

const isBold = ({ fontWeight }: CSSStyleDeclaration) =>
  fontWeight === 'bold' || Number(fontWeight) >= 600;

/** What other programs say with a style, and the editor with an element. */
const elementsFor: Record<string, (style: CSSStyleDeclaration) => boolean> = {
  strong: isBold,
  em: ({ fontStyle }) => fontStyle === 'italic',
  u: ({ textDecorationLine }) => textDecorationLine.includes('underline'),
  s: ({ textDecorationLine }) => textDecorationLine.includes('line-through'),
  sub: ({ verticalAlign }) => verticalAlign === 'sub',
  sup: ({ verticalAlign }) => verticalAlign === 'super',
};

function takeStyles(body: HTMLElement) {
  // Some put all that is copied into a "b" that isn't bold.
  for (const element of body.querySelectorAll<HTMLElement>('b[style], strong[style]')) {
    const { style } = element;
    if (style.fontWeight && !isBold(style)) element.replaceWith(...element.childNodes);
  }
  for (const span of body.querySelectorAll<HTMLElement>('span[style]')) {
    for (const [tag, isMeant] of Object.entries(elementsFor)) {
      if (!isMeant(span.style)) continue;
      const element = body.ownerDocument.createElement(tag);
      element.append(...span.childNodes);
      span.append(element);
    }
  }
}

/** Of a text from elsewhere only what the editor could have made comes along, not its fonts and colours. */
export function cleanForeign(html: string): string {
  // Nothing runs or loads in a document without a window.
  const { body } = new DOMParser().parseFromString(html, 'text/html');
  // Browsers end what they copy with a break that isn't part of it.
  body.querySelector('br.Apple-interchange-newline')?.remove();
  for (const tab of body.querySelectorAll('.Apple-tab-span')) tab.textContent = TAB;
  takeWordLists(body);
  takeStyles(body);
  return cleaner.sanitize(body.innerHTML, {
    ALLOWED_TAGS: FORMATS.split(' '),
    ALLOWED_ATTR: 'href src alt colspan rowspan start type checked data-type data-checked'.split(
      ' ',
    ),
    ALLOW_DATA_ATTR: false,
    ALLOW_ARIA_ATTR: false,
  });
}
