/** What formatted text may hold. Any other element gives only its content. */
const allowedTags = new Set(
  (
    'a b blockquote br code del div em h1 h2 h3 h4 h5 h6 hr i li ol p pre s small span strike ' +
    'strong sub sup table tbody td th thead tr u ul'
  ).split(' '),
);

/** Blocks that may only be a plain one, so that their texts don't run together. */
const plainBlocks = new Set(
  (
    'address article aside center dd dl dt fieldset figcaption figure footer form header main ' +
    'nav section'
  ).split(' '),
);

/** Elements whose content isn't text for a reader. */
const hiddenTags = new Set(
  (
    'applet audio canvas head iframe math noembed noframes noscript object plaintext ' +
    'script select style svg template textarea title video xmp'
  ).split(' '),
);

export const emptyTags = new Set(['br', 'hr']);

/** The tag to write in place of the given one, if any. */
export function toAllowedTag(tag: string): string | undefined {
  if (plainBlocks.has(tag)) return 'div';
  return allowedTags.has(tag) ? tag : undefined;
}

export const isHiddenTag = (tag: string) => hiddenTags.has(tag);

const LINK = /^(https?:\/\/|mailto:|tel:)[^\s"'<>]*$/i;
const STYLE_VALUE = /^[\w\s.,%#()-]*$/;
const allowedStyles = new Set([
  'background-color',
  'color',
  'font-size',
  'font-style',
  'font-weight',
  'text-align',
  'text-decoration',
  'text-decoration-line',
]);

/** The attributes of an element that are harmless, in a clean writing. */
export function cleanAttributes(tag: string, attributes: Record<string, string>) {
  const clean: Record<string, string> = {};
  const href = attributes.href?.trim();
  if (tag === 'a' && href && LINK.test(href)) clean.href = href;
  const style = Object.entries(readStyles(attributes.style ?? ''));
  if (style.length > 0) clean.style = style.map(([name, value]) => `${name}: ${value}`).join('; ');
  return clean;
}

export function readStyles(style: string): Record<string, string> {
  const styles: Record<string, string> = {};
  for (const declaration of style.split(';')) {
    const colon = declaration.indexOf(':');
    const name = declaration.slice(0, colon).trim().toLowerCase();
    const value = declaration.slice(colon + 1).trim();
    const isHarmless = STYLE_VALUE.test(value) && !/url|expression/i.test(value);
    if (colon > 0 && value && isHarmless && allowedStyles.has(name)) styles[name] = value;
  }
  return styles;
}
