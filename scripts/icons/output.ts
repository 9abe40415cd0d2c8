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

const iconography = readJson<string[]>('qv-iconography.json');

function readSets(): IconSet[] {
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
  const fonts = readSets().flatMap(({ family, map, glyphs }) => {
    const numbered = glyphs.map(([name, drawing], position) => ({
      name,
      codePoint: FIRST_CODE_POINT + position,
      outline: readOutline(drawing),
    }));
    const codePoints = numbered.map(({ name, codePoint }) => [name, `0x${codePoint.toString(16)}`]);
    return [
      {
        path: join(root, `app/assets/fonts/${family}.ttf`),
        content: buildIconFont(family, numbered),
      },
      {
        path: join(root, `app/design-system/icons/glyphs/${map}.ts`),
        content: table(map, codePoints),
      },
    ];
  });
  const names = iconography.map((name) => [pascalCase(name), `'${name}'`]);
  return [
    ...fonts,
    { path: join(root, 'app/design-system/icons/names.ts'), content: table('QvIcons', names) },
  ];
}

/** A module that holds nothing but a table. */
function table(name: string, rows: string[][]) {
  const lines = rows.map(
    ([key = '', value]) => `  ${/^\w+$/.test(key) ? key : `'${key}'`}: ${value},\n`,
  );
  return Buffer.from(
    `// Made by \`npm run icons\`.\nexport const ${name} = {\n${lines.join('')}} as const;\n`,
  );
}

const pascalCase = (name: string) =>
  name.replace(/(?:^|-)([a-z])/g, (_, letter: string) => letter.toUpperCase());

function readJson<T>(file: string): T {
  return JSON.parse(readFileSync(join(drawings, file), 'utf8'));
}

function readOutline(drawing: string): string {
  const svg = readFileSync(join(drawings, `${drawing}.svg`), 'utf8');
  const outlines = [...svg.matchAll(/<path d="([^"]+)"/g)].map((match) => match[1]);
  if (outlines.length === 0) throw new Error(`${drawing}.svg has no filled path`);
  return outlines.join('');
}
