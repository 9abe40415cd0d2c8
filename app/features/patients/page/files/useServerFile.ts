import { useEffect, useState } from 'react';

import { keepFile, removeFile } from '@/platform/localFiles';
import { fetchFile } from '@/store/fetchFile';

let count = 0;

/** A copy on the device of a file of the server. Whoever asks for it removes it. */
export async function copyFile(path: string, extension = ''): Promise<string> {
  count += 1;
  return keepFile(await fetchFile(path), `file-${count}${extension}`);
}

interface ServerFile {
  path: string;
  /** Of the copy, once it is there. */
  uri?: string;
  failure?: unknown;
}

/** Shows a file of the server; the copy goes with the view. */
export function useServerFile(path: string) {
  // No store on the way may answer with what was there before.
  const [moment, setMoment] = useState(Date.now);
  const address = `${path}?v=${moment}`;
  const [file, setFile] = useState<ServerFile>({ path: address });

  useEffect(() => {
    let isShown = true;
    let copy: string | undefined;
    copyFile(address).then(
      (uri) => {
        if (!isShown) return removeFile(uri);
        copy = uri;
        setFile({ path: address, uri });
      },
      (failure) => isShown && setFile({ path: address, failure }),
    );
    return () => {
      isShown = false;
      if (copy) removeFile(copy);
    };
  }, [address]);

  // Never the picture of the patient before.
  const { uri, failure } = file.path === address ? file : {};
  return { uri, failure, askAnew: () => setMoment(Date.now()) };
}
