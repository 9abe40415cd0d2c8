const load = async (path: string) => (await fetch(path)).blob();

/** Keeps an answer's content in the page's memory. */
export const keepFile = async (answer: Response, _name: string): Promise<string> =>
  URL.createObjectURL(await answer.blob());

export const removeFile = (path: string): void => URL.revokeObjectURL(path);

/** They went with the page. */
export function removeKeptFiles(): void {}

/** In bytes. */
export const getFileSize = async (path: string): Promise<number> => (await load(path)).size;

export async function readAsBase64(path: string): Promise<string> {
  const content = await load(path);
  const address = await new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });
  return address.slice(address.indexOf(',') + 1);
}

/** Browsers put it among the downloads, under that name. */
export async function openFile(path: string, displayName: string): Promise<void> {
  const link = document.createElement('a');
  link.href = path;
  link.download = displayName;
  link.click();
}
