import { loc } from '@/core/localisation';
import { readDiagnosis, readExamination } from '@/store/records/fieldValues';
import { type CustomField, FIELD_TYPES, STATE_TYPES } from '@/store/records/types';

/** A part of the notes: what stands below a heading. */
interface Section {
  label: string;
  /** HTML. */
  value: string;
}

/** A paragraph that is bold as a whole. */
const HEADING = /<p><(?:strong|b)>([^<]+)<\/(?:strong|b)><\/p>/;

/** What stands above the first heading belongs to no section. */
export function parseHtmlSections(html: string): Section[] {
  // Split at a pattern with one group: text, label, text, label, text ...
  const [, ...parts] = html.split(HEADING);
  return parts.flatMap((label, index) =>
    index % 2 === 0 ? [{ label: label.trim(), value: (parts[index + 1] ?? '').trim() }] : [],
  );
}

const splitAtHeadings = (html: string) => html.split(/(?=<p><strong>[^<]+<\/strong><\/p>)/);

/** Text written elsewhere, then the sections that were changed here, for the doctor to choose from. */
export function joinNotes(theirs: string, own: string, before: string) {
  const known = [before, theirs].flatMap(splitAtHeadings);
  const changed = splitAtHeadings(own).filter((section) => !known.includes(section));
  return changed.length > 0
    ? `${theirs}<p>${loc.t('ai_notes_changed_meanwhile')}</p>${changed.join('')}`
    : theirs;
}

const createNewField = (section: Section): CustomField => ({
  ...section,
  type: FIELD_TYPES.LONG_TEXT_FIELD,
  state: STATE_TYPES.ACTIVE,
  sequenceNumber: 0,
});

/** Adds a section's text to what a field holds, in the form that the field's value has. */
function mergeValue({ type, value }: CustomField, section: Section): unknown {
  if (type === FIELD_TYPES.DIAGNOSIS) {
    const diagnosis = readDiagnosis(value);
    return JSON.stringify({ ...diagnosis, value: diagnosis.value + section.value });
  }
  if (type === FIELD_TYPES.CLINICAL_EXAMINATION) {
    const { exams, ...rest } = readExamination(value);
    return JSON.stringify({ ...rest, exams: [...exams, { description: section.value }] });
  }
  if (Array.isArray(value)) return [...value, section];
  return type === FIELD_TYPES.DOCUMENT && !value ? [section] : `${value ?? ''}${section.value}`;
}

function mergeSectionsIntoFields(
  sections: readonly Section[],
  fields: readonly CustomField[],
): CustomField[] {
  const merged = [...fields];
  for (const section of sections) {
    const index = merged.findIndex(({ label }) => label === section.label);
    const field = merged[index];
    if (field) merged[index] = { ...field, value: mergeValue(field, section) };
    else merged.push(createNewField(section));
  }
  return merged;
}

/** The episode's fields with the notes in them: each section goes to the field of its name. */
export const getAInotesForEpisode = (html: string, fields: readonly CustomField[]) =>
  mergeSectionsIntoFields(parseHtmlSections(html), fields);
