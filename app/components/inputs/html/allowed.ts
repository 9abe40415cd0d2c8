import { palette } from '@/design-system/palette';

/** Behind highlighted text that names no colour: the kit's yellow, at a third. */
export const markColor = `${palette.yellow}59`;

/** Elements that are drawn as what they are. Any other gives only its content. */
const drawnTags = new Set(
  (
    'a b blockquote br caption code del div em h1 h2 h3 h4 h5 h6 hr i img input ins li mark ol p pre s ' +
    'small span strike strong sub sup table tbody td tfoot th thead tr u ul'
  ).split(' '),
);

/** Blocks that are drawn as plain ones, so that their texts don't run together. */
const plainBlocks = new Set(
  (
    'address article aside center dd details dialog dir dl dt fieldset figcaption figure footer form ' +
    'header hgroup legend main menu nav section summary'
  ).split(' '),
);

const drawnBlocks = new Set(
  'blockquote caption div h1 h2 h3 h4 h5 h6 hr li ol p pre table tbody td tfoot th thead tr ul'.split(
    ' ',
  ),
);

/** Elements whose content isn't text for a reader. */
const hiddenTags = new Set(
  (
    'applet audio canvas head iframe math noembed noframes noscript object plaintext ' +
    'script select style svg template textarea title video xmp'
  ).split(' '),
);

/** The tag to draw in place of the given one, if any. */
export function toDrawnTag(tag: string): string | undefined {
  if (tag === 'font') return 'span';
  if (plainBlocks.has(tag)) return 'div';
  return drawnTags.has(tag) ? tag : undefined;
}

export const isHiddenTag = (tag: string) => hiddenTags.has(tag);
export const isBlockTag = (tag: string) => drawnBlocks.has(tag) || plainBlocks.has(tag);

const LINK = /^(https?:\/\/|mailto:|tel:)[^\s"'<>]*$/i;
const PICTURE = /^(https?:\/\/|data:image\/(png|jpe?g|gif|webp|bmp);)[^\s"'<>]*$/i;
const LENGTH = /^\d{1,4}(px|%)?$/;
const WORD = /^\w*$/;

/** Attributes that change what is drawn, with the values that they may have. */
const drawnAttributes: Record<string, Record<string, RegExp>> = {
  a: { href: LINK },
  img: { src: PICTURE, alt: /^/, width: LENGTH, height: LENGTH },
  input: { type: /^checkbox$/i, checked: /^/ },
  li: { 'data-checked': WORD },
  ol: { start: /^-?\d{1,9}$/, type: /^[1aAiI]$/ },
  td: { colspan: /^\d{1,3}$/, rowspan: /^\d{1,3}$/ },
  th: { colspan: /^\d{1,3}$/, rowspan: /^\d{1,3}$/ },
};

const STYLE_VALUE = /^[\w\s.,%#()-]*$/;
export const drawnStyles: readonly string[] = [
  'background-color',
  'color',
  'font-size',
  'font-style',
  'font-weight',
  'text-align',
  'text-decoration',
  'text-decoration-line',
];

/** The attributes to draw an element with. None of them runs anything. */
export function toDrawnAttributes(tag: string, attributes: Record<string, string>) {
  const drawn: Record<string, string> = {};
  for (const [name, allowed] of Object.entries(drawnAttributes[tag] ?? {})) {
    const value = attributes[name]?.trim();
    if (value !== undefined && allowed.test(value)) drawn[name] = value;
  }
  const styles = { ...readOldStyles(attributes), ...readStyles(attributes.style ?? '') };
  const style = Object.entries(styles);
  if (style.length > 0) drawn.style = style.map(([name, value]) => `${name}: ${value}`).join('; ');
  return drawn;
}

/** Looks that older texts have as attributes, such as '<font color="red">'. */
const readOldStyles = ({ color, bgcolor, align }: Record<string, string>) =>
  readStyles(
    `color: ${color ?? ''}; background-color: ${bgcolor ?? ''}; text-align: ${align ?? ''}`,
  );

/** Word processors highlight with the style that could also be a picture. */
const synonyms: Record<string, string> = { background: 'background-color' };

export function readStyles(style: string): Record<string, string> {
  const styles: Record<string, string> = {};
  for (const declaration of style.split(';')) {
    const colon = declaration.indexOf(':');
    const property = declaration.slice(0, colon).trim().toLowerCase();
    const name = synonyms[property] ?? property;
    const value = declaration.slice(colon + 1).trim();
    const isHarmless = STYLE_VALUE.test(value) && !/url|expression/i.test(value);
    if (colon > 0 && value && isHarmless && drawnStyles.includes(name)) styles[name] = value;
  }
  return styles;
}
