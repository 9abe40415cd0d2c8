import { File } from 'expo-file-system';

type LocalFile = { path: string; type: string; fileName: string };

/** Adds a file of the device to a form; its content is read when the form is sent. */
export async function appendFile(form: FormData, field: string, file: LocalFile): Promise<void> {
  const part = {
    name: file.fileName,
    type: file.type,
    bytes: async () => new Uint8Array(await new File(file.path).arrayBuffer()),
  };
  // Expo's `fetch` takes any part that can give its bytes; the types only know blobs.
  form.append(field, part as unknown as Blob);
}
