/*
 * Shows one episode of a list as a card with its date, a shortened beginning and the ways to read,
 * edit or delete it. The text is shortened twice: first by stored length, when the fields are
 * picked, then by height, when the laid-out fields are clipped. Only the second decides whether
 * the fade appears. Deleting runs through a hook whose state dims the card and stops touches on
 * it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { DATE_FORMAT, format } from '@/core/dates';
import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';
import { Roboto } from '@/design-system/ScaledText';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_EPISODE_CREATE, SCREEN_KEY_EPISODE_DETAIL } from '@/navigation/screens/records';
import { isTablet } from '@/platform/device';
import type { Episode } from '@/store/records/types';

import { KeptText } from '../editor/KeptText';
import { FieldReader } from '../reading/FieldReader';
import { useEpisodeDeletion } from '../useEpisodeDeletion';
import { listPreviewFields } from './preview';

/**
 * Counted in stored characters, markup included, and checked before a field is added. With a limit
 * of 240 and fields of 200, 100 and 50, the second still enters at 200, and the third is dropped
 * because the sum is then 300.
 */
const PREVIEW_LENGTH = isTablet ? 440 : 240;
const PREVIEW_HEIGHT = isTablet ? 320 : 160;
/**
 * Measured from the top of the preview. On a phone 60 plus the fade's height of 100 gives 160, so
 * the fade ends exactly where the preview is clipped; change these values together.
 */
const FADE_START = isTablet ? 260 : 60;
const FADE_HEIGHT = 100;

interface EpisodeCardProps {
  episode: Episode;
  patientId: number;
  canWrite: boolean;
}

/** When it was written and how it begins. */
export function EpisodeCard({ episode, patientId, canWrite }: EpisodeCardProps) {
  const { id, date, eventId, customFields } = episode;
  // Known only after layout, so the first render has no fade. The inner view is measured, not its
  // clipped parent, whose height could never exceed PREVIEW_HEIGHT.
  const [isCut, setIsCut] = useState(false);
  const { isDeleting, askToDelete } = useEpisodeDeletion({ id, patientId, eventId });

  function read() {
    trackEvent('ehrEpisodes', 'readEpisode');
    // A null eventId becomes undefined here, and the detail screen then skips its request for the
    // visit.
    openScreenWithPush(SCREEN_KEY_EPISODE_DETAIL, {
      episodeId: id,
      appointmentId: eventId ?? undefined,
      patientId,
    });
  }

  function edit() {
    trackEvent('ehrEpisodes', 'editEpisode');
    openScreenWithPush(SCREEN_KEY_EPISODE_CREATE, { ehrId: id, patientId });
  }

  function remove() {
    trackEvent('ehrEpisodes', 'deleteEpisode');
    askToDelete();
  }

  return (
    <View style={[styles.card, isDeleting && styles.leaving]} testID={`episode-${id}`}>
      <View style={styles.top}>
        <Roboto size="lg" weight="bold" style={styles.date}>
          {date && format(date, DATE_FORMAT)}
        </Roboto>
        {canWrite && (
          <>
            <QvIcon
              name={QvIcons.ActionBin}
              onPress={remove}
              accessibilityLabel={loc.t('delete_generic')}
              testID="episode-delete"
            />
            <QvIcon
              name={QvIcons.ActionPen}
              onPress={edit}
              accessibilityLabel={loc.t('ehr_edit_episode')}
              testID="episode-edit"
            />
          </>
        )}
      </View>
      <KeptText patientId={patientId} ehrId={id} eventId={eventId ?? undefined} />
      <View style={styles.preview}>
        <View
          style={styles.fields}
          onLayout={({ nativeEvent }) => setIsCut(nativeEvent.layout.height > PREVIEW_HEIGHT)}
        >
          {listPreviewFields(customFields, PREVIEW_LENGTH).map((field) => (
            <FieldReader key={field.id ?? field.label} {...field} />
          ))}
        </View>
        {isCut && <Fade />}
      </View>
      <QvLink variant="secondary" onPress={read} textProps={{ style: styles.underlined }}>
        {loc.t('ehr_patient_page_read_full_episode')}
      </QvLink>
    </View>
  );
}

/**
 * Opacities from 0.1 to 1, top to bottom. Ten equal strips share the height of 100, so each is 10
 * high and the last covers the text completely. The values differ, which lets them serve as keys.
 */
const FADE_STEPS = Array.from({ length: 10 }, (_, index) => (index + 1) / 10);

/** Shows that the text goes on. */
const Fade = () => (
  <View style={styles.fade}>
    {FADE_STEPS.map((opacity) => (
      <View key={opacity} style={[styles.step, { opacity }]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: {
    minHeight: 100,
    marginBottom: 16,
    paddingHorizontal: 16,
    paddingTop: 8,
    backgroundColor: palette.white,
  },
  leaving: { opacity: 0.4, pointerEvents: 'none' },
  top: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 8 },
  date: { flex: 1 },
  preview: { maxHeight: PREVIEW_HEIGHT, overflow: 'hidden' },
  fields: { flexShrink: 0, gap: 8 },
  fade: {
    position: 'absolute',
    top: FADE_START,
    left: 0,
    right: 0,
    height: FADE_HEIGHT,
    pointerEvents: 'none',
  },
  step: { flex: 1, backgroundColor: palette.white },
  underlined: { textDecorationLine: 'underline' },
});
