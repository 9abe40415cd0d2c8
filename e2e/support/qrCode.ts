import { renameSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** The modules of the QR code for es@@{"token":"demo-doctor"}, a row of bits in base 36 each. */
const ROWS =
  'jv9fj a69tt ej1wd eipgd ejhi5 a5oap jvfy7 1zb4 h1sg1 bm0c5 4w4fd e74gs cp8j3 i4oia j9bxb c07qn emq5x 1hxu jukb5 a687m ejzeg ekguf ejs8v a6mrz jvs7l'
    .split(' ')
    .map((row) => Number.parseInt(row, 36));

const WIDTH = 640;
const HEIGHT = 480;
const MODULE = 12;
const [LEFT, TOP] = [WIDTH, HEIGHT].map((side) => (side - ROWS.length * MODULE) / 2) as [
  number,
  number,
];

const isDark = (x: number, y: number) => {
  const [column, row] = [Math.floor((x - LEFT) / MODULE), Math.floor((y - TOP) / MODULE)];
  return Boolean(
    ((ROWS[row] ?? 0) >> (ROWS.length - 1 - column)) & 1 && column >= 0 && column < ROWS.length,
  );
};

/** Writes the video of a camera that is held before the code; gives the file's path. */
export function writeQrVideo(): string {
  const light = Buffer.from(
    Array.from({ length: WIDTH * HEIGHT }, (_, at) =>
      isDark(at % WIDTH, Math.floor(at / WIDTH)) ? 16 : 235,
    ),
  );
  const noColour = Buffer.alloc((WIDTH * HEIGHT) / 2, 128);
  const file = join(tmpdir(), 'login-qr-code.y4m');
  const header = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420\n`);
  const frame = [Buffer.from('FRAME\n'), light, noColour];
  // The browser of another file of tests may be reading it.
  const own = `${file}.${process.pid}`;
  writeFileSync(own, Buffer.concat([header, ...frame, ...frame]));
  renameSync(own, file);
  return file;
}
