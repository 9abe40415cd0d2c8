/*
 * Compares a whole encoded form with the expected text, for a name with a space, which stays, and
 * one with quotes and a line break, which are escaped. The fixed random text makes the boundary
 * predictable.
 */
import { encodeFiles } from './formFile';

jest.mock('expo-file-system', () => ({
  File: class {
    /**
     * Zero, a byte that is no valid UTF-8 and a line feed would show any treatment as text.
     */
    arrayBuffer = async () => Uint8Array.from([0, 255, 10]).buffer;
  },
}));
jest.mock('./crypto', () => ({ randomHex: () => '7f' }));

const toText = (bytes: Uint8Array) =>
  Array.from(bytes, (byte) => String.fromCharCode(byte)).join('');

test('files are sent byte for byte, under the names that they have', async () => {
  const headers = new Headers();
  const files = ['My photo.jpg', 'a "b"\r\n.jpg'].map((fileName) => ({
    field: 'files',
    path: 'file:///photo.jpg',
    type: 'image/jpeg',
    fileName,
  }));
  const body = toText((await encodeFiles(files, headers)) as Uint8Array);
  const part = (name: string) =>
    `--form-7f\r\nContent-Disposition: form-data; name="files"; filename="${name}"\r\n` +
    'Content-Type: image/jpeg\r\n\r\n\x00\xff\n\r\n';
  expect(body).toBe(`${part('My photo.jpg')}${part('a %22b%22%0D%0A.jpg')}--form-7f--\r\n`);
  expect(headers.get('content-type')).toBe('multipart/form-data; boundary=form-7f');
});
