import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';

/** For copies that nobody but the app may find, and that go when they have been seen. */
const folder = () => new Directory(Paths.cache, 'seen');

/** Keeps an answer's content as a file; the name's end tells the system what it is. */
export async function keepFile(answer: Response, name: string): Promise<string> {
  const content = new Uint8Array(await answer.arrayBuffer());
  folder().create({ idempotent: true, intermediates: true });
  const file = new File(folder(), name);
  file.create({ overwrite: true });
  file.write(content);
  return file.uri;
}

export function removeFile(path: string): void {
  const file = new File(path);
  if (file.exists) file.delete();
}

/** What was left when the app ended with a file open. */
export function removeKeptFiles(): void {
  if (folder().exists) folder().delete();
}

/** In bytes. */
export const getFileSize = async (path: string): Promise<number> => new File(path).size;

export const readAsBase64 = (path: string): Promise<string> => new File(path).base64();

/** Offers a kept file to the apps that can show it, and waits until the user is back. */
export const openFile = (path: string, displayName: string): Promise<void> =>
  shareAsync(path, { dialogTitle: displayName });
