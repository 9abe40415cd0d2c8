/** "7", "(7)", or "+100" from the limit on; an override text beats the count. */
export function getCounterFormatted(
  count: number | null | undefined,
  limit: number,
  hasBrackets = false,
  override = '',
): string {
  if (override) return override;
  if (!count) return '';
  const text = count < limit ? String(count) : `+${limit}`;
  return hasBrackets ? `(${text})` : text;
}
