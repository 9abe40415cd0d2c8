import type { Culture, TranslationTable } from './cultures';

export type TranslationArgs = Readonly<
  Record<string, string | number | boolean | null | undefined>
>;
type LooseArgs = Readonly<Record<string, unknown>>;

/**
 * The text of a key, or nothing when this very table lacks it. Servers send keys too, which may be
 * any text, "constructor" included, and often have "-" where the tables have "_".
 */
export function lookUp(
  table: TranslationTable,
  culture: Culture,
  key: string,
  args?: LooseArgs,
): string | undefined {
  const name = key.replaceAll('-', '_');
  const plural = typeof args?.count === 'number' ? pluralSuffix(culture, args.count) : '';
  const text = ownText(table, name + plural) ?? ownText(table, name);
  if (!args) return text;
  // A text that only repeats its key stands for one that is still to be written.
  return text === name ? undefined : text && fill(text, culture, args);
}

function ownText(table: TranslationTable, name: string): string | undefined {
  return Object.hasOwn(table, name) ? table[name] : undefined;
}

/** Fills in one pass, so that braces or "$&" in a patient's name stay as they are. */
function fill(text: string, culture: Culture, args: LooseArgs): string {
  return text.replace(/\{\{([^{}]+)\}\}/g, (placeholder, name: string) =>
    Object.hasOwn(args, name) ? write(name, args[name], culture) : placeholder,
  );
}

/** A count reads as "18.450" or "4,9" where the culture writes so; other numbers may be names or years. */
function write(name: string, value: unknown, culture: Culture): string {
  const isCount = name === 'count' && typeof value === 'number';
  return isCount ? value.toLocaleString(culture) : String(value ?? '');
}

function pluralSuffix(culture: Culture, count: number): string {
  if (culture !== 'pl-PL' && culture !== 'cs-CZ') return count === 1 ? '' : '_plural';
  if (count === 1) return '_0';
  return isFew(culture, count) ? '_1' : '_2';
}

function isFew(culture: 'pl-PL' | 'cs-CZ', count: number): boolean {
  if (culture === 'cs-CZ') return count === 2 || count === 3 || count === 4;
  const [tens, units] = [count % 100, count % 10];
  return (units === 2 || units === 3 || units === 4) && (tens < 12 || tens > 14);
}
