import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { buildIconFont } from './iconFont';

const root = join(__dirname, '../..');
const drawings = join(root, 'app/assets/icons');

// Code points follow the order of the lists: a name added or removed in the middle
// shifts every later glyph, so new ones go to the end.
const FIRST_CODE_POINT = 0xf101;

interface IconSet {
  family: string;
  /** Name of the glyph map, and of its module. */
  map: string;
  /** Glyph name and the drawing it shows, in the order of the code points. */
  glyphs: [name: string, drawing: string][];
}

function readSets(): IconSet[] {
  const iconography = readJson<string[]>('qv-iconography.json');
  const uiKit = readJson<Record<string, string>>('mobile-ui-kit-icons.json');
  return [
    {
      family: 'qv-iconography',
      map: 'qvIconography',
      glyphs: iconography.map((name) => [name, name]),
    },
    { family: 'mobile-ui-kit-icons', map: 'mobileUiKit', glyphs: Object.entries(uiKit) },
  ];
}

/** Every file made from the drawings: its path and content. */
export function iconFiles(): { path: string; content: Buffer }[] {
  return readSets().flatMap(({ family, map, glyphs }) => {
    const numbered = glyphs.map(([name, drawing], position) => ({
      name,
      codePoint: FIRST_CODE_POINT + position,
      outline: readOutline(drawing),
    }));
    const lines = numbered.map(({ name, codePoint }) => {
      const key = /^[a-z]+$/.test(name) ? name : `'${name}'`;
      return `  ${key}: 0x${codePoint.toString(16)},\n`;
    });
    const module = `// Made by \`npm run icons\`.\nexport const ${map} = {\n${lines.join('')}} as const;\n`;
    return [
      {
        path: join(root, `app/assets/fonts/${family}.ttf`),
        content: buildIconFont(family, numbered),
      },
      {
        path: join(root, `app/design-system/icons/glyphs/${map}.ts`),
        content: Buffer.from(module),
      },
    ];
  });
}

function readJson<T>(file: string): T {
  return JSON.parse(readFileSync(join(drawings, file), 'utf8'));
}

function readOutline(drawing: string): string {
  const svg = readFileSync(join(drawings, `${drawing}.svg`), 'utf8');
  const outlines = [...svg.matchAll(/<path d="([^"]+)"/g)].map((match) => match[1]);
  if (outlines.length === 0) throw new Error(`${drawing}.svg has no filled path`);
  return outlines.join('');
}
