/*
 * Cuts HTML into a flat list of texts and tags in one walk from left to right. On each turn
 * readTokens finds the next "<" that may begin markup, asks findMarkupEnd where it ends, stores
 * the text before it and then the tag, and moves position on.
 */
import { isHiddenTag } from './allowed';

export type HtmlToken =
  { type: 'text'; text: string } | { type: 'open' | 'close'; tag: string; attributes: string };

/**
 * The lookahead leaves the "<" of "T < 38" in the text. As the pattern is global and shared,
 * lastIndex has to be set before each search.
 */
const MARKUP = /<(?=[a-z/!?])/gi;
const TAG = /^<(\/?)([a-z][^\s/>]*)/i;

/** Texts and tags in their order, without comments and without what a reader never sees. */
export function readTokens(html: string): HtmlToken[] {
  const tokens: HtmlToken[] = [];
  const lowerCase = html.toLowerCase();
  // Hidden tags with no closing tag ahead. Remembering them spares a search to the end of the text
  // for every further "<script>".
  const unclosed = new Set<string>();
  let position = 0;

  while (position < html.length) {
    MARKUP.lastIndex = position;
    const start = MARKUP.exec(html)?.index ?? html.length;
    const end = findMarkupEnd(html, start);
    // Markup that never ends is text.
    const textEnd = end === undefined ? html.length : start;
    if (textEnd > position) tokens.push({ type: 'text', text: html.slice(position, textEnd) });
    if (end === undefined) break;
    position = end;

    const [opening = '', slash, name = ''] = html.slice(start, end).match(TAG) ?? [];
    // Comments and doctypes have no tag name and leave no token.
    if (!name) continue;
    const tag = name.toLowerCase();
    if (!isHiddenTag(tag)) {
      const attributes = html.slice(start + opening.length, end - 1);
      tokens.push({ type: slash ? 'close' : 'open', tag, attributes });
    } else if (!slash && !unclosed.has(tag)) {
      // Jumps to the closing tag, which the next turn reads and drops because it is hidden too.
      const close = lowerCase.indexOf(`</${tag}`, end);
      if (close < 0) unclosed.add(tag);
      else position = close;
    }
  }
  return tokens;
}

/** After the ">" that ends what starts here; one within a quoted attribute doesn't. */
function findMarkupEnd(html: string, start: number): number | undefined {
  if (html.startsWith('<!--', start)) {
    const end = html.indexOf('-->', start + 4);
    // A comment that never ends takes the rest of the text with it.
    return end < 0 ? html.length : end + 3;
  }
  let quote = '';
  // The last character that isn't a space. A quote opens a value only after "=", so a stray one
  // elsewhere in a tag can't hide its ">".
  let last = '';
  for (let index = start + 1; index < html.length; index++) {
    const char = html.charAt(index);
    if (quote) {
      if (char === quote) quote = '';
    } else if (char === '>') {
      return index + 1;
    } else if (last === '=' && (char === '"' || char === "'")) {
      quote = char;
    }
    if (char.trim()) last = char;
  }
  return undefined;
}
