/**
 * Replaces character entities by their characters, named ones through a table and numeric ones
 * through their code point. The Latin names stand in the order of their codes, from 160 up, so a
 * name's place in the list gives its character; the remaining names are paired by hand.
 */
const FIRST_LATIN = 160;
/**
 * The order carries the meaning: "iexcl" at index 1 becomes character 161. A name added or left
 * out in the middle would shift those after it.
 */
const latin = (
  'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn ' +
  'sup2 sup3 acute micro para middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave ' +
  'Aacute Acirc Atilde Auml Aring AElig Ccedil Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ' +
  'ETH Ntilde Ograve Oacute Ocirc Otilde Ouml times Oslash Ugrave Uacute Ucirc Uuml Yacute THORN ' +
  'szlig agrave aacute acirc atilde auml aring aelig ccedil egrave eacute ecirc euml igrave iacute ' +
  'icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ugrave uacute ucirc uuml ' +
  'yacute thorn yuml'
).split(' ');

const characters: Record<string, string> = {
  ...Object.fromEntries(
    latin.map((name, index) => [name, String.fromCharCode(FIRST_LATIN + index)]),
  ),
  amp: '&',
  apos: "'",
  bull: '•',
  euro: '€',
  ge: '≥',
  gt: '>',
  hellip: '…',
  ldquo: '“',
  le: '≤',
  lsquo: '‘',
  lt: '<',
  mdash: '—',
  ndash: '–',
  quot: '"',
  rdquo: '”',
  rsquo: '’',
};

/** The characters that entities such as "&eacute;" stand for; unknown ones stay as they are. */
export function decodeEntities(text: string): string {
  // One pass over the text, so "&amp;lt;" ends as "&lt;" and not as "<".
  return text.replace(/&(#x[\da-f]{1,6}|#\d{1,7}|\w+);/gi, (entity, name: string) => {
    // Names are looked up as written, since "Agrave" and "agrave" differ. The hasOwn check keeps
    // inherited keys such as "constructor" from counting as entities.
    if (!name.startsWith('#'))
      return Object.hasOwn(characters, name) ? (characters[name] ?? entity) : entity;
    const code = /^#x/i.test(name) ? parseInt(name.slice(2), 16) : Number(name.slice(1));
    // Above 0x10ffff String.fromCodePoint would throw, so such an entity stays as text, as does
    // "&#0;".
    return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : entity;
  });
}
