import { qvIconography } from './icons/glyphs/qvIconography';
import { getKeys } from './utilities';

export type QvIconName = keyof typeof qvIconography;

type PascalCase<Name extends string> = Name extends `${infer Word}-${infer Rest}`
  ? `${Capitalize<Word>}${PascalCase<Rest>}`
  : Capitalize<Name>;

type IconTable = { readonly [Name in QvIconName as PascalCase<Name>]: Name };

const pascalCase = (name: string) =>
  name.replace(/(?:^|-)([a-z])/g, (_, letter: string) => letter.toUpperCase());

/** From a key such as ActionClose to its glyph name, "action-close". */
export const QvIcons = Object.fromEntries(
  getKeys(qvIconography).map((name) => [pascalCase(name), name]),
) as unknown as IconTable;

export function getIconNames(): QvIconName[] {
  return Object.values(QvIcons);
}
