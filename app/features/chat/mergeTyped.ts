export const joinTexts = (...texts: string[]) => texts.filter(Boolean).join('\n');

/**
 * A key press changes the text that its field showed. Here the same change is made to the text that stands there
 * by now, so that what has come into it from outside stays; where both have changed the same, only that does.
 */
export function mergeTyped(shown: string, typed: string, text: string): string {
  if (text === shown) return typed;
  if (!shown) return joinTexts(text, typed);
  const shorter = Math.min(shown.length, typed.length);
  let start = 0;
  while (start < shorter && shown[start] === typed[start]) start += 1;
  let rest = 0;
  while (rest < shorter - start && shown.at(-1 - rest) === typed.at(-1 - rest)) rest += 1;

  const written = typed.slice(start, typed.length - rest);
  const fromStart = shown.slice(start);
  const untilRest = shown.slice(0, shown.length - rest);
  if (text.endsWith(fromStart)) {
    const before = text.slice(0, text.length - fromStart.length);
    return before + written + text.slice(text.length - rest);
  }
  if (text.startsWith(untilRest)) {
    return text.slice(0, start) + written + text.slice(untilRest.length);
  }
  return text;
}
