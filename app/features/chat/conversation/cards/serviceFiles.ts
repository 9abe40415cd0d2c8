import { parseData, parseJson } from '../session/parseData';

export interface ServiceFile {
  url: string;
  name: string;
}

/** The list stands in the data as such or as a JSON text; what isn't a file is left out. */
export function readServiceFiles(data: string): ServiceFile[] {
  const given = parseData(data)?.booking_service_files;
  const files = typeof given === 'string' ? parseJson(given) : given;
  if (!Array.isArray(files)) return [];
  return files.flatMap((file) =>
    typeof file?.file_url === 'string' && typeof file.file_name === 'string'
      ? [{ url: file.file_url, name: file.file_name }]
      : [],
  );
}
