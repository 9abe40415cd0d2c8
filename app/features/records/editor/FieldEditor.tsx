/*
 * Picks an editor by the type of a field and turns what is typed back into the form in which the
 * field is stored. Texts are passed on as HTML; diagnoses and examinations are read into objects,
 * changed and written as JSON. Each editor compares its result with the server's value and, where
 * nothing differs, hands back that very value, so that a change taken back leaves no trace.
 */
import { equal } from '@wry/equality';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RichEditor } from '@/components/inputs/richText/RichEditor';
import { loc } from '@/core/localisation';
import { readDiagnosis, readExamination } from '@/store/records/fieldValues';
import { type CustomField, FIELD_TYPES } from '@/store/records/types';

import { CaptionText, Code, FieldLabel } from '../reading/fieldTexts';

interface FieldEditorProps {
  /** With its value as the server has it. */
  field: CustomField;
  /** What the editor begins with. */
  value: unknown;
  /** Who takes a change back gives the field's own value again, however that was written. */
  onChange: (value: unknown) => void;
}

const editors: Record<number, (props: FieldEditorProps) => ReactNode> = {
  [FIELD_TYPES.TEXT_FIELD]: TextEditor,
  [FIELD_TYPES.LONG_TEXT_FIELD]: TextEditor,
  [FIELD_TYPES.DIAGNOSIS]: DiagnosisEditor,
  [FIELD_TYPES.CLINICAL_EXAMINATION]: ExaminationEditor,
};

/**
 * Tells whether the table above has an editor for the type; `EpisodeEditor` filters its fields
 * with it.
 */
export const isEditable = ({ type }: CustomField) => type in editors;

/** A field as the server keeps it, edited in the way of its type. */
export function FieldEditor(props: FieldEditorProps) {
  // Undefined for a type outside the table, although the table's type doesn't say so; nothing is
  // drawn then.
  const Editor = editors[props.field.type];
  return Editor && <Editor {...props} />;
}

/**
 * `before` is the text that the server has, `now` the one to go on with. They differ when the
 * editor opens with unsaved changes.
 */
interface FormattedTextProps {
  field: CustomField;
  before: unknown;
  now: unknown;
  onChange: (html: string) => void;
}

/**
 * A field never filled in may hold null or nothing, and the rich text editor gets an empty string
 * for it.
 */
const toText = (value: unknown) => (typeof value === 'string' ? value : '');

const FormattedText = ({ field, before, now, onChange }: FormattedTextProps) => (
  <RichEditor
    label={field.label}
    placeholder={loc.t('pms_start_typing')}
    content={toText(before)}
    edited={toText(now)}
    onChange={onChange}
    testID={`episode-field-${field.id ?? field.label}`}
  />
);

/**
 * With a stored null, typing a letter and erasing it gives an empty string, which equals
 * `toText(null)`; null is reported again, not the empty string.
 */
function TextEditor({ field, value, onChange }: FieldEditorProps) {
  return (
    <FormattedText
      field={field}
      before={field.value}
      now={value}
      onChange={(html) => onChange(html === toText(field.value) ? field.value : html)}
    />
  );
}

function DiagnosisEditor({ field, value, onChange }: FieldEditorProps) {
  // Both are read once, at mount: the codes can't be changed here, and `write` puts in the whole
  // new text each time, so no state has to follow the typing.
  const [before] = useState(() => readDiagnosis(field.value));
  const [diagnosis] = useState(() => readDiagnosis(value));

  function write(html: string) {
    const changed = { ...diagnosis, value: html };
    // Compared as objects, because a newly written JSON string could differ from the stored one in
    // spacing or key order alone.
    onChange(equal(changed, before) ? field.value : JSON.stringify(changed));
  }

  return (
    <View style={styles.field}>
      <FieldLabel>{field.label}</FieldLabel>
      <CaptionText>{loc.t('pms_episode_add_exams_procedures_placeholder_type_icd')}</CaptionText>
      {diagnosis.codes.length > 0 && <Code>{diagnosis.codes.join(',')}</Code>}
      <FormattedText field={field} before={before.value} now={diagnosis.value} onChange={write} />
    </View>
  );
}

function ExaminationEditor({ field, value, onChange }: FieldEditorProps) {
  const [before] = useState(() => readExamination(field.value));
  // Unlike a diagnosis this needs state: there is an editor for each exam, and a change in the
  // second must build on what was typed in the first.
  const [examination, setExamination] = useState(() => readExamination(value));

  function describe(changed: number, html: string) {
    // An exam without a description keeps it undefined when its editor reports an empty string, so
    // that the comparison below finds no difference.
    const former = before.exams[changed]?.description;
    const description = html === toText(former) ? former : html;
    const exams = examination.exams.map((exam, index) =>
      index === changed ? { ...exam, description } : exam,
    );
    const next = { ...examination, exams };
    setExamination(next);
    onChange(equal(next, before) ? field.value : JSON.stringify(next));
  }

  return (
    <View style={styles.field}>
      <FieldLabel>{field.label}</FieldLabel>
      {Boolean(examination.text) && <Code>{examination.text}</Code>}
      {examination.exams.map((exam, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: exams are neither added nor moved
        <View key={index} style={styles.field}>
          <CaptionText>{loc.t('pms_ICD_code')}</CaptionText>
          <Code>{exam.code}</Code>
          <CaptionText>{loc.t('pms_episode_add_examination_amount')}</CaptionText>
          <Code>{exam.amount}</Code>
          <FormattedText
            field={field}
            before={before.exams[index]?.description}
            now={exam.description}
            onChange={(html) => describe(index, html)}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: 8 } });
