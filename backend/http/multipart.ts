/*
 * Splits a multipart form body into its parts, each with its field name, file name, type and
 * bytes. The work is done on a latin1 text, where each byte is exactly one character, so binary
 * content comes back unchanged.
 */
import { badRequest } from './refusal';

interface Part {
  field: string;
  fileName: string;
  type: string;
  content: Buffer;
}

/** What separates the parts: named by the header, else the first line tells. */
function boundaryOf(contentType: string, body: Buffer): string {
  const [, quoted, plain] = /boundary=(?:"([^"]+)"|([^;]+))/i.exec(contentType) ?? [];
  const [, first] = /^--([^\r\n]{1,70})\r\n/.exec(body.toString('latin1', 0, 80)) ?? [];
  const boundary = quoted ?? plain ?? first;
  if (!boundary) throw badRequest('The body must be a multipart form with its boundary');
  return boundary;
}

/**
 * The slice drops what precedes the first boundary and what follows the closing one.
 */
export const multipart = (contentType: string | undefined, body: Buffer): Part[] =>
  body
    .toString('latin1')
    .split(`--${boundaryOf(contentType ?? '', body)}`)
    .slice(1, -1)
    .map((part) => {
      // Only the first blank line ends the header; later ones belong to the content and are joined
      // back.
      const [head = '', ...rest] = part.split('\r\n\r\n');
      // Read again as UTF-8, so that accented file names come out right.
      const header = Buffer.from(head, 'latin1').toString();
      return {
        field: /[ ;]name="([^"]*)"/i.exec(header)?.[1] ?? '',
        fileName: /filename="([^"]*)"/i.exec(header)?.[1] ?? '',
        type: /content-type: *([^\r\n]+)/i.exec(header)?.[1] ?? 'text/plain',
        content: Buffer.from(rest.join('\r\n\r\n').slice(0, -2), 'latin1'),
      };
    });
