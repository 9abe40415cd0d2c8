import { File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';

import type { FileView as FileViewType } from './fileViewer.types';

export const FileView: FileViewType = undefined;

const MAY_READ = 1;

/** Has the user's app for such files show a kept one; where there is none, offers it to all others. */
export async function openFile(path: string, displayName: string): Promise<void> {
  const { contentUri, type } = new File(path);
  const file = { data: contentUri, type, flags: MAY_READ };
  await startActivityAsync('android.intent.action.VIEW', file).catch(() =>
    shareAsync(path, { dialogTitle: displayName }),
  );
}
