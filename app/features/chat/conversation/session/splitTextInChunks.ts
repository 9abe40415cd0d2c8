const LONGEST_TEXT = 4000;

/** The service takes no longer texts: they are cut before a blank where there is one. */
export function splitTextInChunks(text: string): string[] {
  const chunks: string[] = [];
  let start = 0;
  while (start < text.length) {
    const end = start + LONGEST_TEXT;
    const blank = end < text.length ? text.lastIndexOf(' ', end - 1) : -1;
    const cut = blank > start ? blank : end;
    chunks.push(text.slice(start, cut));
    start = cut;
  }
  return chunks;
}
