import type { FileView as FileViewType } from './fileViewer.types';

export const FileView: FileViewType = undefined;

/** Browsers put it among the downloads, under that name. */
export async function openFile(path: string, displayName: string): Promise<void> {
  const link = document.createElement('a');
  link.href = path;
  link.download = displayName;
  link.click();
}
