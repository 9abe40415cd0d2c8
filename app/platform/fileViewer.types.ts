import type { ComponentType } from 'react';

/** Shows a file within a page; missing where `openFile` has another app show it. */
export type FileView = ComponentType<{ uri: string; onFail: () => void }> | undefined;
