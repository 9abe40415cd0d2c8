/*
 * Checks which kept files a removal deletes and when a downloaded answer is refused. A set of
 * addresses stands for the disk: the mock's write adds to it, delete takes from it, and list reads
 * it.
 */
import { keepFile, removeKeptFiles, spareFile } from './localFiles';

const mockFiles = new Set<string>();

// As on an iPhone, which lists a folder by its real address.
jest.mock('expo-file-system', () => {
  class File {
    uri: string;
    constructor(folder: string | { uri: string }, name?: string) {
      this.uri = typeof folder === 'string' ? folder : `${folder.uri}/${name}`;
    }
    get name() {
      return this.uri.split('/').at(-1);
    }
    create() {}
    write() {
      mockFiles.add(this.uri);
    }
    delete() {
      mockFiles.delete(this.uri.replace('/private', ''));
    }
  }
  class Directory extends File {
    exists = true;
    list = () =>
      [...mockFiles]
        .filter((uri) => uri.startsWith(`${this.uri}/`))
        .map((uri) => new File(uri.replace('/var/', '/private/var/')));
  }
  return { File, Directory, Paths: { cache: { uri: 'file:///var/cache' } } };
});

beforeEach(() => mockFiles.clear());

test('a removal leaves what waits for the server, once', () => {
  const [waiting, seen] = ['file:///var/cache/ImagePicker/A.jpg', 'file:///var/cache/seen/B.pdf'];
  mockFiles.add(waiting).add(seen);
  spareFile(waiting);
  removeKeptFiles();
  expect([...mockFiles]).toEqual([waiting]);
  // The first removal forgot the spared names, so this one takes A.jpg too.
  removeKeptFiles();
  expect([...mockFiles]).toEqual([]);
});

// The body '%PDF' has 4 bytes, so a told length of 9 fails unless a content encoding explains the
// difference.
test.each([
  ['whole', { 'content-length': '4' }, true],
  ['cut off', { 'content-length': '9' }, false],
  ['compressed on its way', { 'content-length': '9', 'content-encoding': 'gzip' }, true],
  ['of untold length', {}, true],
])('an answer that is %s', async (_, headers, isKept) => {
  const keeping = keepFile(new Response('%PDF', { headers }), 'a.pdf');
  await (isKept ? keeping : expect(keeping).rejects.toThrow('cut off'));
  // The length is checked before anything is written, so a refused answer leaves no file.
  expect(mockFiles.size).toBe(isKept ? 1 : 0);
});
