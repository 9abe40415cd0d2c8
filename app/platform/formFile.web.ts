import type { FormFile } from './formFile.types';

/** Encodes files, whose paths are `blob:` or `data:` addresses, as a request's body. */
export async function encodeFiles(files: FormFile[], _headers: Headers): Promise<BodyInit> {
  const form = new FormData();
  for (const { field, path, type, fileName } of files) {
    const content = await (await fetch(path)).blob();
    form.append(field, new Blob([content], { type }), fileName);
  }
  return form;
}
