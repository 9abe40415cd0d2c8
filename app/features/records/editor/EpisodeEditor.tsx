import { StyleSheet } from 'react-native';

import { FormRow } from '@/components/inputs/FormRow';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { KeyboardAwareScrollView } from '@/components/list/KeyboardAwareScrollView';
import { useGrowingCount } from '@/components/loading/useGrowingCount';
import { QvSpinner } from '@/components/QvSpinner';
import { Background } from '@/components/views/Background';

import { EditorHeader } from './EditorHeader';
import { FieldEditor, isEditable } from './FieldEditor';
import { ServicesField } from './ServicesField';
import { UnsavedMark } from './UnsavedMark';
import { type EditorPlace, getFieldKey } from './unsavedEpisode';
import { useEpisodeForm } from './useEpisodeForm';
import { type OpenedEpisode, useOpenedEpisode } from './useOpenedEpisode';

/** Writes a new episode of a patient, or changes one. */
export function EpisodeEditor(place: EditorPlace) {
  const opened = useOpenedEpisode(place);
  return (
    <Background type="secondary">
      {opened ? <EpisodeForm place={place} opened={opened} /> : <QvSpinner />}
    </Background>
  );
}

const KEYBOARD_CLOSED = { x: 0, y: 0 };

function EpisodeForm({ place, opened }: { place: EditorPlace; opened: OpenedEpisode }) {
  const form = useEpisodeForm(place, opened);
  const { serviceIds, isSaving } = form;
  const fields = form.startFields.filter(isEditable);
  // Each is a page of its own within the screen.
  const shown = useGrowingCount(fields.length);
  return (
    <>
      <EditorHeader
        patientId={place.patientId}
        record={opened.record}
        isSaving={isSaving}
        onSave={serviceIds.length > 0 ? form.submit : undefined}
      />
      {form.isMarked && !isSaving && <UnsavedMark onDiscard={form.discard} />}
      <KeyboardAwareScrollView
        extraScrollHeight={17}
        resetScrollToCoords={KEYBOARD_CLOSED}
        keyboardShouldPersistTaps="handled"
      >
        <ResponsiveContainer pointerEvents={isSaving ? 'none' : 'auto'} style={styles.fields}>
          <ServicesField
            services={opened.services}
            chosen={serviceIds}
            onChange={form.chooseServices}
          />
          {fields.slice(0, shown).map((field) => (
            <FormRow key={getFieldKey(field)}>
              <FieldEditor field={field} onChange={(value) => form.write(field, value)} />
            </FormRow>
          ))}
        </ResponsiveContainer>
      </KeyboardAwareScrollView>
    </>
  );
}

const styles = StyleSheet.create({ fields: { paddingHorizontal: 16 } });
