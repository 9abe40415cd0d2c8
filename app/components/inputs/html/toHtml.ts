/** Plain text becomes one paragraph that keeps its lines. */
export function toHtml(content: string): string {
  const tag = content.search(/<\/?[a-z]/i);
  if (tag >= 0 && content.indexOf('>', tag) >= 0) return content;
  return `<p>${content.replace(/</g, '&lt;').replace(/\r?\n/g, '<br>')}</p>`;
}
