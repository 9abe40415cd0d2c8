import { asDisplay } from './selectRecords';

const ROW_HEIGHT = 56;
const ROW_WITH_SUBTITLE_HEIGHT = 72;
const LINE_HEIGHT = 1;

/** Where each row stands, so that a long list can open at any of them without drawing the others. */
export function layOutRows(records: readonly object[]) {
  let offset = 0;
  const rows = records.map((record, index) => {
    const length = asDisplay(record).subtitle ? ROW_WITH_SUBTITLE_HEIGHT : ROW_HEIGHT;
    const row = { length, offset, index };
    offset += length + LINE_HEIGHT;
    return row;
  });
  return (_: unknown, index: number) => rows[index] ?? { length: ROW_HEIGHT, offset, index };
}
