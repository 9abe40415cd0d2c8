import { parseJson } from '@/core/utils/parseJson';

export interface Diagnosis {
  codes: string[];
  /** HTML. */
  value: string;
}

export interface Exam {
  code?: string;
  amount?: string | number;
  /** HTML. */
  description?: string;
}

export interface Examination {
  exams: Exam[];
  /** What stands there in place of a list of exams. */
  text?: string;
}

type Decoded = Record<string, unknown>;

const isRecord = (value: unknown): value is Decoded =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const toText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** With all its other members, which go back on save. A text that is no diagnosis is taken for its words. */
export function readDiagnosis(stored: unknown): Diagnosis {
  const decoded = parseJson(stored);
  if (!isRecord(decoded)) return { codes: [], value: decoded === null ? '' : toText(stored) };
  const { codes, value } = decoded;
  return {
    ...decoded,
    codes: Array.isArray(codes) ? codes.map(toText) : [],
    value: toText(value),
  };
}

/** With all its other members, which go back on save. */
export function readExamination(stored: unknown): Examination {
  const decoded = parseJson(stored);
  if (!isRecord(decoded)) return { exams: [], text: toText(stored) };
  const { exams } = decoded;
  return { ...decoded, exams: Array.isArray(exams) ? exams.filter(isRecord) : [] };
}
