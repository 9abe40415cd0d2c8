/**
 * The fields of a link's query, as the texts that stand in it. A key is the first run of word
 * characters before a "="; what else the piece holds is its value.
 */
export function parseUrlQuerystring(url: string): Record<string, string> {
  const start = url.lastIndexOf('?');
  if (start < 0) return {};
  const pieces = url.slice(start + 1).split('&');
  return Object.fromEntries(
    pieces.map((piece) => {
      const key = piece.match(/(\w*)=/)?.[1] ?? '';
      return [key, piece.replace(/\w*=/, '')];
    }),
  );
}
