import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';

export interface Glyph {
  name: string;
  codePoint: number;
  /** Outline in a square of 24 units, y pointing down. */
  outline: string;
}

const UNITS_PER_PIXEL = 64;
const EM = 24 * UNITS_PER_PIXEL;
// Ascent and descent add up to one em, so a glyph stands in the middle of its line.
const DESCENT = EM / 8;
const ASCENT = EM - DESCENT;

/** The TrueType file of an icon font. The same glyphs always give the same bytes. */
export function buildIconFont(family: string, glyphs: Glyph[]): Buffer {
  const elements = glyphs.map(({ name, codePoint, outline }) => {
    const path = svgpath(outline)
      .scale(UNITS_PER_PIXEL, -UNITS_PER_PIXEL)
      .translate(0, ASCENT)
      .abs()
      .round(2);
    return `<glyph glyph-name="${name}" unicode="&#${codePoint};" d="${path}"/>`;
  });
  const font = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${family}" horiz-adv-x="${EM}">
<font-face font-family="${family}" units-per-em="${EM}" ascent="${ASCENT}" descent="${-DESCENT}"/>
<missing-glyph/>${elements.join('')}</font></defs></svg>`;

  const { buffer } = svg2ttf(font, { ts: 0, description: `${family} icons`, url: ' ' });
  return withoutLineGap(Buffer.from(buffer));
}

/** svg2ttf adds a line gap of 9 %, which would make an icon's box taller than wide. */
function withoutLineGap(ttf: Buffer): Buffer {
  const os2 = directoryEntry(ttf, 'OS/2');
  const head = directoryEntry(ttf, 'head');
  const lineGap = ttf.readUInt32BE(os2 + 8) + 72;
  const removed = ttf.readUInt16BE(lineGap) * 0x10000;
  const adjustment = ttf.readUInt32BE(head + 8) + 8;

  ttf.writeUInt16BE(0, lineGap);
  ttf.writeUInt32BE((ttf.readUInt32BE(os2 + 4) - removed) >>> 0, os2 + 4);
  ttf.writeUInt32BE((ttf.readUInt32BE(adjustment) + 2 * removed) >>> 0, adjustment);
  return ttf;
}

function directoryEntry(ttf: Buffer, tag: string): number {
  for (let entry = 12; entry < 12 + 16 * ttf.readUInt16BE(4); entry += 16) {
    if (ttf.toString('latin1', entry, entry + 4) === tag) return entry;
  }
  throw new Error(`The font has no table ${tag}`);
}
