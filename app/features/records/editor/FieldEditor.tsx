import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RichEditor } from '@/components/inputs/richText/RichEditor';
import { loc } from '@/core/localisation';
import { readDiagnosis, readExamination } from '@/store/records/fieldValues';
import { type CustomField, FIELD_TYPES } from '@/store/records/types';

import { CaptionText, Code, FieldLabel } from '../reading/fieldTexts';

interface FieldEditorProps {
  /** With the value that it begins with. */
  field: CustomField;
  onChange: (value: string) => void;
}

const editors: Record<number, (props: FieldEditorProps) => ReactNode> = {
  [FIELD_TYPES.TEXT_FIELD]: TextEditor,
  [FIELD_TYPES.LONG_TEXT_FIELD]: TextEditor,
  [FIELD_TYPES.DIAGNOSIS]: DiagnosisEditor,
  [FIELD_TYPES.CLINICAL_EXAMINATION]: ExaminationEditor,
};

export const isEditable = ({ type }: CustomField) => type in editors;

/** A field as the server keeps it, edited in the way of its type. */
export function FieldEditor(props: FieldEditorProps) {
  const Editor = editors[props.field.type];
  return Editor && <Editor {...props} />;
}

interface FormattedTextProps {
  field: CustomField;
  content: unknown;
  onChange: (html: string) => void;
  testID?: string;
}

const FormattedText = ({ field, content, ...rest }: FormattedTextProps) => (
  <RichEditor
    label={field.label}
    placeholder={loc.t('pms_start_typing')}
    content={typeof content === 'string' ? content : ''}
    testID={`episode-field-${field.id ?? field.label}`}
    {...rest}
  />
);

function TextEditor({ field, onChange }: FieldEditorProps) {
  return <FormattedText field={field} content={field.value} onChange={onChange} />;
}

function DiagnosisEditor({ field, onChange }: FieldEditorProps) {
  const [diagnosis] = useState(() => readDiagnosis(field.value));
  return (
    <View style={styles.field}>
      <FieldLabel>{field.label}</FieldLabel>
      <CaptionText>{loc.t('pms_episode_add_exams_procedures_placeholder_type_icd')}</CaptionText>
      {diagnosis.codes.length > 0 && <Code>{diagnosis.codes.join(',')}</Code>}
      <FormattedText
        field={field}
        content={diagnosis.value}
        onChange={(value) => onChange(JSON.stringify({ ...diagnosis, value }))}
      />
    </View>
  );
}

function ExaminationEditor({ field, onChange }: FieldEditorProps) {
  const [examination, setExamination] = useState(() => readExamination(field.value));

  function describe(changed: number, description: string) {
    const exams = examination.exams.map((exam, index) =>
      index === changed ? { ...exam, description } : exam,
    );
    setExamination({ ...examination, exams });
    onChange(JSON.stringify({ ...examination, exams }));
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
            content={exam.description}
            onChange={(description) => describe(index, description)}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: 8 } });
