type LocalFile = { path: string; type: string; fileName: string };

/** Adds a file to a form; its path is a `blob:` or `data:` address. */
export async function appendFile(form: FormData, field: string, file: LocalFile): Promise<void> {
  const content = await (await fetch(file.path)).blob();
  form.append(field, new Blob([content], { type: file.type }), file.fileName);
}
