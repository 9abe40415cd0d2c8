import { Directory, File, Paths } from 'expo-file-system';

const OWN_FOLDER = 'seen';

/** What the system's pickers, the camera and the converter of pictures leave behind. */
const OTHER_FOLDERS = ['Camera', 'DocumentPicker', 'ImageManipulator', 'ImagePicker'];

/** Android passes an answer that was cut off for whole. Compressed, it tells another length than it has here. */
function checkLength({ headers }: Response, length: number) {
  const told = headers.has('content-encoding') ? null : headers.get('content-length');
  if (told !== null && Number(told) !== length) throw new Error('The answer was cut off');
}

/** Keeps an answer's content as a file; the name's end tells the system what it is. */
export async function keepFile(answer: Response, name: string): Promise<string> {
  const content = new Uint8Array(await answer.arrayBuffer());
  checkLength(answer, content.length);
  const folder = new Directory(Paths.cache, OWN_FOLDER);
  folder.create({ idempotent: true, intermediates: true });
  const file = new File(folder, name);
  file.create({ overwrite: true });
  file.write(content);
  return file.uri;
}

export function removeFile(path: string): void {
  const file = new File(path);
  if (file.exists) file.delete();
}

/** By name, which pickers make unique: iOS may list a folder by another address than the one it was asked for. */
const spared = new Set<string>();

/** For what the next removal has to leave, since the server doesn't have it yet. */
export const spareFile = (path: string): void => void spared.add(new File(path).name);

function clearFolder(folder: Directory) {
  for (const entry of folder.list()) {
    if (entry instanceof Directory) clearFolder(entry);
    else if (!spared.has(entry.name)) entry.delete();
  }
}

/** Copies that wait to be seen or sent. */
export function removeKeptFiles(): void {
  for (const name of [OWN_FOLDER, ...OTHER_FOLDERS]) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) clearFolder(folder);
  }
  spared.clear();
}

/** Android's copies of the pictures that were shown. The library finds them gone and starts anew. */
export const removeShownPictures = (): void => removeFolder('image_cache');

function removeFolder(name: string) {
  const folder = new Directory(Paths.cache, name);
  if (folder.exists) folder.delete();
}

/** In bytes. */
export const getFileSize = async (path: string): Promise<number> => new File(path).size;

export const readAsBase64 = (path: string): Promise<string> => new File(path).base64();
