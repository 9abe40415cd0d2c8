/*
 * Lets the doctor edit finished notes and then add them to the episode or remove them. The
 * useNotes hook holds the state and the actions: its start text goes into the rich text input,
 * edits return through its change function, and the header and the button call its other actions.
 * While one of these is finishing, a skeleton hides the editor.
 */
import { StyleSheet, View } from 'react-native';

import { RichText } from '@/components/inputs/richText/RichText';
import { RichTextTools } from '@/components/inputs/richText/tools/RichTextTools';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { loc } from '@/core/localisation';
import { KeyboardAvoidingView } from '@/design-system/layout/KeyboardAvoidingView';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import type { AiNote } from '@/store/records/types';

import type { EpisodePlace } from '../../episodeChanges';
import { SummaryHeader } from './SummaryHeader';
import { SummarySkeleton } from './SummarySkeleton';
import { useNotes } from './useNotes';

interface EditorProps {
  place: EpisodePlace;
  patientName: string;
  /**
   * The first of the episode's private notes, absent when it has none.
   */
  note?: AiNote;
}

/** Finished notes, to be checked before they go into the episode. */
export function AIAssistantSummaryEditor({ place, patientName, note }: EditorProps) {
  // Called once here and handed down, so that the header and the page below it go by the same
  // isFinishing.
  const notes = useNotes(place, note);
  // The skeleton comes last inside the KeyboardAvoidingView, so it lies over the text, the button
  // and whatever the tools show there. That is why the button needs no disabling for isFinishing.
  // The header stands outside that area and has to be told through isDisabled.
  return (
    <>
      <SummaryHeader
        patientName={patientName}
        isDisabled={notes.isFinishing}
        onRemove={notes.askToRemove}
      />
      <KeyboardAvoidingView>
        <ResponsiveContainer noPadding style={styles.fill}>
          <RichText
            fillsPage
            placeholder=""
            label={loc.t('ai_assistant_in_doctors_app_patient_section_ai_notes_title')}
            content={notes.start}
            onChange={notes.change}
            testID="ai-notes-editor"
          />
        </ResponsiveContainer>
        <View style={styles.panel}>
          <ResponsiveContainer noPadding style={styles.actions}>
            <QvButton
              variant="primary"
              disabled={notes.isEmpty}
              onPress={notes.addToEpisode}
              testID="add-ai-notes"
            >
              {loc.t('ai_assistant_in_doctors_app_ai_notes_cta')}
            </QvButton>
            <QvText type={textTypes.body.smallRegular} color="gray600" align="center">
              {loc.t('ai_assistant_in_doctors_app_ai_notes_copy_legal')}
            </QvText>
          </ResponsiveContainer>
        </View>
        <RichTextTools />
        {notes.isFinishing && (
          // The editor below keeps its text, in case this fails.
          <View style={StyleSheet.absoluteFill}>
            <SummarySkeleton />
          </View>
        )}
      </KeyboardAvoidingView>
    </>
  );
}

/**
 * The editor's flex takes the height that the panel leaves. Border and background sit on the panel
 * itself and not on the container within, so they run across its whole width.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  actions: { gap: 8 },
  panel: {
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: palette.gray200,
    backgroundColor: palette.white,
  },
});
