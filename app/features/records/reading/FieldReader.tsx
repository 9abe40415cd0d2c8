import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { drawnStyles } from '@/components/inputs/html/allowed';
import { TextHtml } from '@/components/inputs/html/TextHtml';
import { loc } from '@/core/localisation';
import { readDiagnosis, readExamination } from '@/store/records/fieldValues';
import { type CustomField, FIELD_TYPES } from '@/store/records/types';

import { CaptionText, FieldLabel } from './fieldTexts';

type ReadField = Pick<CustomField, 'label' | 'value'>;

/** The assistant's and the private notes are for other screens. */
const readers: Record<number, (props: ReadField) => ReactNode> = {
  [FIELD_TYPES.TEXT_FIELD]: TextReader,
  [FIELD_TYPES.LONG_TEXT_FIELD]: TextReader,
  [FIELD_TYPES.DIAGNOSIS]: DiagnosisReader,
  [FIELD_TYPES.CLINICAL_EXAMINATION]: ExaminationReader,
  [FIELD_TYPES.DOCUMENT]: DocumentReader,
};

export const isReadable = ({ type }: CustomField) => type in readers;

/** A field as the server keeps it, for reading. */
export function FieldReader({ type, ...field }: ReadField & Pick<CustomField, 'type'>) {
  const Reader = readers[type];
  return Reader && <Reader {...field} />;
}

/** A record's text as it was written, with its colours. */
const RecordText = ({ value }: { value: unknown }) => (
  <TextHtml content={typeof value === 'string' ? value : ''} allowedStyles={drawnStyles} />
);

function TextReader({ label, value }: ReadField) {
  return (
    <View>
      <FieldLabel>{label}</FieldLabel>
      <RecordText value={value} />
    </View>
  );
}

function DiagnosisReader({ label, value }: ReadField) {
  const diagnosis = readDiagnosis(value);
  return (
    <View>
      <FieldLabel>{label}</FieldLabel>
      <CaptionText>{loc.t('pms_episode_add_exams_procedures_placeholder_type_icd')}</CaptionText>
      <TextHtml content={diagnosis.codes.join(',')} />
      <RecordText value={diagnosis.value} />
    </View>
  );
}

function ExaminationReader({ label, value }: ReadField) {
  const { exams, text } = readExamination(value);
  return (
    <View>
      <FieldLabel>{label}</FieldLabel>
      {Boolean(text) && <RecordText value={text} />}
      {exams.map(({ code, amount, description }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an exam has no identity but its place
        <View key={index} style={index > 0 && styles.next}>
          <CaptionText>{loc.t('pms_ICD_code')}</CaptionText>
          <TextHtml content={String(code ?? '')} />
          <CaptionText>{loc.t('pms_episode_add_examination_amount')}</CaptionText>
          <TextHtml content={String(amount ?? '')} />
          <RecordText value={description} />
        </View>
      ))}
    </View>
  );
}

/** A value that is no list of parts is shown as the text that it is. */
function DocumentReader({ label, value }: ReadField) {
  const parts: ReadField[] = Array.isArray(value) ? value : [];
  return (
    <View>
      <FieldLabel>{label}</FieldLabel>
      {typeof value === 'string' && <RecordText value={value} />}
      {parts.map((part, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a part has no identity but its place
        <TextReader key={index} {...part} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ next: { marginTop: 8 } });
