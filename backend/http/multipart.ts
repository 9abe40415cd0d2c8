import { badRequest } from './refusal';

interface Part {
  field: string;
  fileName: string;
  type: string;
  bytes: number;
}

/** What a form holds; the contents themselves are of no interest here. */
export function multipart(contentType = '', body: Buffer): Part[] {
  const [, quoted, plain] = /boundary=(?:"([^"]+)"|([^;]+))/i.exec(contentType) ?? [];
  const boundary = quoted ?? plain;
  if (!boundary) throw badRequest('The body must be a multipart form with its boundary');
  return body
    .toString('latin1')
    .split(`--${boundary}`)
    .slice(1, -1)
    .map((part) => {
      const [head = '', ...rest] = part.split('\r\n\r\n');
      const header = Buffer.from(head, 'latin1').toString();
      return {
        field: /[ ;]name="([^"]*)"/i.exec(header)?.[1] ?? '',
        fileName: /filename="([^"]*)"/i.exec(header)?.[1] ?? '',
        type: /content-type: *([^\r\n]+)/i.exec(header)?.[1] ?? 'text/plain',
        bytes: Math.max(rest.join('\r\n\r\n').length - 2, 0),
      };
    });
}
