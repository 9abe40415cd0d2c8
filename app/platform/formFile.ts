export type LocalFile = { path: string; type: string; fileName: string };

/** Adds a file of the device to a form; the native layer reads it while sending. */
export async function appendFile(form: FormData, field: string, file: LocalFile): Promise<void> {
  form.append(field, { uri: file.path, type: file.type, name: file.fileName } as unknown as Blob);
}
