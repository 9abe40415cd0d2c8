/*
 * Waits for the episode to be opened, then shows its form: the header, the mark for unsaved text,
 * the services and an editor for each editable field. `useEpisodeForm` owns the values; the field
 * editors report to its `write`, and the header's save link calls its `submit`. While no service
 * is chosen, the link leads to `tellMissing` instead.
 */
import { useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';

import { FormRow } from '@/components/inputs/FormRow';
import { RichTextTools } from '@/components/inputs/richText/tools/RichTextTools';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { KeyboardAwareScrollView } from '@/components/list/KeyboardAwareScrollView';
import { useGrowingCount } from '@/components/loading/useGrowingCount';
import { QvSpinner } from '@/components/QvSpinner';
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { Form, lockFields } from '@/design-system/forms/Form';
import { setErrors } from '@/design-system/forms/useForm';
import { KeyboardAvoidingView } from '@/design-system/layout/KeyboardAvoidingView';

import { EditorHeader } from './EditorHeader';
import { type EditorPlace, getFieldKey } from './episodeText';
import { FieldEditor, isEditable } from './FieldEditor';
import { ServicesField } from './ServicesField';
import { UnsavedMark } from './UnsavedMark';
import { useEpisodeForm } from './useEpisodeForm';
import { type OpenedEpisode, useOpenedEpisode } from './useOpenedEpisode';

/** Writes a new episode of a patient, or changes one. */
export function EpisodeEditor(place: EditorPlace) {
  // The form is mounted only when there is something opened, so `useEpisodeForm` can count on it
  // from its first render.
  const opened = useOpenedEpisode(place);
  return (
    <Background type="secondary">
      {opened ? <EpisodeForm place={place} opened={opened} /> : <QvSpinner />}
    </Background>
  );
}

/**
 * Kept outside the component so that each render passes the same object.
 */
const KEYBOARD_CLOSED = { x: 0, y: 0 };

function EpisodeForm({ place, opened }: { place: EditorPlace; opened: OpenedEpisode }) {
  const { form, hasServices, ...editor } = useEpisodeForm(place, opened);
  const { isSaving } = form.saving;
  // Fields of other types are left out of the screen only: `saveEpisode` still sends them along
  // with the values they have.
  const fields = editor.startFields.filter(({ field }) => isEditable(field));
  // Each is a page of its own within the screen.
  const shown = useGrowingCount(fields.length);
  const page = useRef<ScrollView>(null);

  // The error is set under `services`, the name that `ServicesField` reads. That field stands
  // first on the page, so scrolling to 0 brings the message into view.
  function tellMissing() {
    setErrors(form, { services: loc.t('field_required_generic') });
    page.current?.scrollTo({ y: 0 });
  }

  // The fields appear step by step: with six fields and `shown` at 2, the first two are there.
  // Their keys come from `getFieldKey`, so those already open keep their state when more follow.
  return (
    <Form form={form}>
      <EditorHeader
        patientId={place.patientId}
        record={opened.record}
        isSaving={isSaving}
        onSave={editor.submit}
        onMissing={hasServices ? undefined : tellMissing}
      />
      {editor.isMarked && <UnsavedMark onDiscard={editor.discard} />}
      <KeyboardAvoidingView>
        <KeyboardAwareScrollView
          ref={page}
          extraScrollHeight={17}
          resetScrollToCoords={KEYBOARD_CLOSED}
          // The view around leaves the keyboard its room.
          automaticallyAdjustKeyboardInsets={false}
          keyboardShouldPersistTaps="handled"
        >
          <ResponsiveContainer {...lockFields(isSaving)} style={styles.fields}>
            <ServicesField services={opened.services} />
            {fields.slice(0, shown).map(({ field, value }) => (
              <FormRow key={getFieldKey(field)}>
                <FieldEditor
                  field={field}
                  value={value}
                  onChange={(changed) => editor.write(field, changed)}
                />
              </FormRow>
            ))}
          </ResponsiveContainer>
        </KeyboardAwareScrollView>
        <RichTextTools />
      </KeyboardAvoidingView>
    </Form>
  );
}

const styles = StyleSheet.create({ fields: { paddingHorizontal: 16 } });
