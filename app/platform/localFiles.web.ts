/**
 * Uses object URLs as file paths: an answer's content becomes a blob under such an address, and
 * its size or Base64 text is got by fetching that address again.
 */
const load = async (path: string) => (await fetch(path)).blob();

/** Keeps an answer's content in the page's memory. */
export const keepFile = async (answer: Response, _name: string): Promise<string> =>
  URL.createObjectURL(await answer.blob());

/** A page's files go with the page. */
export const spareFile = (_path: string): void => undefined;

export const removeFile = (path: string): void => URL.revokeObjectURL(path);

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
  // Drops the data URL's head: 'data:image/png;base64,AAAA' becomes 'AAAA'.
  return address.slice(address.indexOf(',') + 1);
}
