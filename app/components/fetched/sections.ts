/** A row, or the name of the section that begins with the next one. */
export type Entry<Row> = Row | string;

/** Puts the name of each section before its rows, which have to stand together. */
export function listEntries<Row>(rows: readonly Row[], getSection?: (row: Row) => string) {
  const entries: Entry<Row>[] = [];
  const sectionIndexes: number[] = [];
  let current: string | undefined;
  for (const row of rows) {
    const section = getSection?.(row);
    if (section !== undefined && section !== current) {
      sectionIndexes.push(entries.length);
      entries.push(section);
      current = section;
    }
    entries.push(row);
  }
  return { entries, sectionIndexes };
}
