import { asDisplay } from './selectRecords';

const ROW_HEIGHT = 56;
const ROW_WITH_SUBTITLE_HEIGHT = 72;
const LINE_HEIGHT = 1;

/** Where each row stands, so that a long list can open at any of them without drawing the others. */
export function layOutRows(records: readonly object[]) {
  let offset = 0;
  const rows = records.map((record, index) => {
    const height = asDisplay(record).subtitle ? ROW_WITH_SUBTITLE_HEIGHT : ROW_HEIGHT;
    // The line below belongs to its row: a list that opens between two rows would draw none.
    const row = { length: height + LINE_HEIGHT, offset, index };
    offset += row.length;
    return row;
  });
  return (_: unknown, index: number) => rows[index] ?? { length: ROW_HEIGHT, offset, index };
}
