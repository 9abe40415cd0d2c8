import { File } from 'expo-file-system';

import { randomHex } from './crypto';
import type { FormFile } from './formFile.types';

/** As browsers write it. */
const escapeName = (name: string) => name.replace(/["\r\n]/g, (sign) => encodeURIComponent(sign));

const describe = ({ field, fileName, type }: FormFile) =>
  `Content-Disposition: form-data; name="${field}"; filename="${escapeName(fileName)}"\r\n` +
  `Content-Type: ${type}\r\n\r\n`;

/**
 * Encodes files of the device as a request's body and sets the header that goes with it. The
 * platform's own forms write "My%20photo.jpg", which servers take for the file's name.
 */
export async function encodeFiles(files: FormFile[], headers: Headers): Promise<BodyInit> {
  const boundary = `form-${randomHex(16)}`;
  const encoder = new TextEncoder();
  const pieces: Uint8Array[] = [];
  for (const file of files) {
    pieces.push(
      encoder.encode(`--${boundary}\r\n${describe(file)}`),
      new Uint8Array(await new File(file.path).arrayBuffer()),
      encoder.encode('\r\n'),
    );
  }
  pieces.push(encoder.encode(`--${boundary}--\r\n`));
  headers.set('Content-Type', `multipart/form-data; boundary=${boundary}`);
  return join(pieces);
}

function join(pieces: Uint8Array[]) {
  const whole = new Uint8Array(pieces.reduce((length, piece) => length + piece.length, 0));
  let at = 0;
  for (const piece of pieces) {
    whole.set(piece, at);
    at += piece.length;
  }
  return whole;
}
