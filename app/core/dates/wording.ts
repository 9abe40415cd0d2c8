import type { PluginFunc } from 'dayjs';

type Rule = [RegExp, string];

const withoutComma: Rule = [/dddd, /, 'dddd '];
const dayWithDot: Rule = [/D(?= MMM| -)/, 'D.'];
const dotted: Rule = [/DD\/MM\/YYYY/, 'DD.MM.YYYY'];

/** What a language writes otherwise than the patterns, which are worded as in English. */
const wordings: Record<string, Rule[]> = {
  cs: [withoutComma, dayWithDot, dotted],
  de: [dayWithDot, dotted],
  es: [
    [/D MMMM/, 'D [de] MMMM'],
    [/MMMM YYYY/, 'MMMM [de] YYYY'],
    [/\bll\b/, 'D MMM YYYY'],
    [/\blll\b/, 'D MMM YYYY LT'],
  ],
  it: [withoutComma],
  pl: [dotted],
  pt: [
    [/D MMM/, 'D [de] MMM'],
    [/MMM YYYY/, 'MMM [de] YYYY'],
  ],
  tr: [[/dddd, (D+ MMMM(?: YYYY)?)/, '$1 dddd'], dotted],
};

/** Every pattern follows the date's language: "6 May" is "6. Mai" and "6 de maio". */
export const wording: PluginFunc = (_, { prototype }) => {
  const { format } = prototype;
  prototype.format = function (pattern) {
    const rules = wordings[this.locale().slice(0, 2)] ?? [];
    return format.call(
      this,
      pattern && rules.reduce((text, [from, to]) => text.replace(from, to), pattern),
    );
  };
};
