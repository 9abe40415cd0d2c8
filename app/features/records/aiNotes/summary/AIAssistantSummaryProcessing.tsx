/*
 * Tells the doctor which step the notes have reached, as a picture, a title, a description and a
 * spinner. The server's own status name picks the two texts, since the app's coarser status is the
 * same for all these steps.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { QvSpinner } from '@/components/QvSpinner';
import { loc, type TranslationKey } from '@/core/localisation';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { SUMMARY_STATUS } from '../status';
import { NotesPicture } from './NotesPicture';

type Texts = [title: TranslationKey, description: TranslationKey];

const transcribing: Texts = [
  'ai_assistant_in_doctors_app_sucess_modal_title_transcribing',
  'ai_assistant_in_doctors_app_sucess_modal_desc',
];
/**
 * Also the fallback for any status without an entry below.
 */
const preparing: Texts = [
  'ai_assistant_in_doctors_app_sucess_modal_title_notes_preparation_title',
  'ai_assistant_in_doctors_app_sucess_modal_title_notes_preparation_title_desc',
];
/**
 * Both transcription states share one pair of texts, so passing from one to the other changes
 * nothing on screen.
 */
const texts: Record<string, Texts> = {
  [SUMMARY_STATUS.TRANSCRIBING]: transcribing,
  [SUMMARY_STATUS.TRANSCRIBED]: transcribing,
  [SUMMARY_STATUS.ANALYZING]: [
    'ai_assistant_in_doctors_app_sucess_modal_title_transcript_analysis_title',
    'ai_assistant_in_doctors_app_sucess_modal_title_transcript_analysis_desc',
  ],
};

/** While the notes are being written, with what is done to them now. */
export function AIAssistantSummaryProcessing({ originalStatus }: { originalStatus: string }) {
  // "Transcribed" gives the transcribing texts. "Recorded" has no entry and gives the preparing
  // ones, as does "Analyzed" while the episode is still being read.
  const [title, description] = texts[originalStatus] ?? preparing;
  return (
    <ScrollView contentContainerStyle={styles.content} testID="ai-notes-processing">
      <NotesPicture />
      <QvText type={textTypes.body.medium} align="center">
        {loc.t(title)}
      </QvText>
      <QvText align="center">{loc.t(description)}</QvText>
      <QvSpinner full={false} />
    </ScrollView>
  );
}

/**
 * With flexGrow the content is centred when it is short, yet can outgrow the screen and scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
});
