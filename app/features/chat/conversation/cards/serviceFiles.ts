import { parseJson } from '@/core/utils/parseJson';

import { parseData } from '../session/parseData';

export interface ServiceFile {
  url: string;
  name: string;
}

/** The list stands in the data as such or as a JSON text; what isn't a file is left out. */
export function readServiceFiles(data: string): ServiceFile[] {
  const files = parseJson(parseData(data)?.booking_service_files);
  if (!Array.isArray(files)) return [];
  return files.flatMap((file) =>
    typeof file?.file_url === 'string' && typeof file.file_name === 'string'
      ? [{ url: file.file_url, name: file.file_name }]
      : [],
  );
}
