/*
 * Shows a whole episode under a header with its date and, for those who may write, the edit and
 * delete actions. Two requests run side by side: the episode, without which the screen has nothing
 * to show, and the visit, which only adds the assistant's section and a provisional date. A failed
 * episode request is passed to the leaving hook. While the episode is missing or being deleted, a
 * spinner replaces the content and the actions are hidden.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackCustomEvent } from '@/analytics';
import { useFetched } from '@/components/fetched/useFetched';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { StretchedScrollView } from '@/components/list/StretchedScrollView';
import { QvSpinner } from '@/components/QvSpinner';
import { Background } from '@/components/views/Background';
import { calendar } from '@/core/dates';
import { useOnMount } from '@/core/effects';
import { loc } from '@/core/localisation';
import { HeaderControl } from '@/design-system/headers/HeaderControl';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { palette } from '@/design-system/palette';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { openScreenWithPush, popScreen } from '@/navigation';
import type { ScreenParams } from '@/navigation/screens';
import {
  SCREEN_KEY_EPISODE_CREATE,
  type SCREEN_KEY_EPISODE_DETAIL,
} from '@/navigation/screens/records';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useQuery } from '@/store';
import { GET_APPOINTMENT_BY_ID } from '@/store/appointments/queries';
import { GET_EPISODE } from '@/store/records/queries';
import { type CustomField, type Episode, FIELD_TYPES } from '@/store/records/types';

import { AIAssistantSection } from '../aiNotes/AIAssistantSection';
import { useEpisodeDeletion } from '../useEpisodeDeletion';
import { useWritesEpisodes } from '../useEpisodeRights';
import { useLeaveAfterFailure } from '../useLeaveAfterFailure';
import { FieldReader, isReadable } from './FieldReader';

/** One episode to be read whole. */
export function EpisodeDetails({
  episodeId,
  patientId,
  appointmentId,
}: ScreenParams[typeof SCREEN_KEY_EPISODE_DETAIL]) {
  // The 0 merely satisfies the variables' type, as the request is skipped without an
  // appointmentId. A failure here does not close the screen; the assistant's section is simply
  // absent.
  const visit = useQuery(GET_APPOINTMENT_BY_ID, {
    variables: { id: appointmentId ?? 0 },
    skip: !appointmentId,
  });
  const fetched = useFetched(GET_EPISODE, {
    variables: { id: episodeId, patientId },
    // An answer without customFields counts as no episode. An empty list passes, since [] is
    // truthy, and gives a page without field rows.
    select: ({ getPatientEpisode: answer }) => (answer?.customFields ? answer : undefined),
  });
  const { data: episode } = fetched;
  const appointment = visit.data?.getAppointment;
  // The episode's own date wins. Until it arrives, the start of the visit can already fill the
  // header, if that answer came first.
  const date = episode?.date ?? appointment?.start;

  // Only the episode's request is watched. The second argument is false until there is a failure
  // to hand over.
  const hasFailed = fetched.status === 'failed';
  useLeaveAfterFailure(hasFailed, hasFailed && fetched.failure);
  useOnMount(() => trackCustomEvent({ category: 'ehr', action: 'ehr_episode_show', label: '' }));

  const canWrite = useWritesEpisodes();
  const close = useCloseScreen();
  // The eventId is undefined until the episode has arrived, but the delete button is hidden until
  // then too, so a deletion cannot be asked for from here without it.
  const { isDeleting, askToDelete } = useEpisodeDeletion(
    { id: episodeId, patientId, eventId: episode?.eventId },
    close,
  );
  // Covers both the first load and a running deletion, during which the header's back control also
  // does nothing. The check on episode also lets TypeScript treat it as present where Sections is
  // rendered.
  const isWaiting = isDeleting || !episode;

  return (
    <Background>
      <QvHeader
        align="left"
        safeArea
        renderLeft={<HeaderControl onGoBack={isDeleting ? () => {} : popScreen} offset="left" />}
        renderContent={
          <QvText
            type={textTypes.heading.h3SemiBold}
            numberOfLines={1}
            accessibilityRole="header"
            style={styles.date}
          >
            {date && calendar(date)}
          </QvText>
        }
        renderRight={
          canWrite &&
          !isWaiting && (
            <>
              <QvIcon
                name={QvIcons.ActionBin}
                onPress={askToDelete}
                accessibilityLabel={loc.t('delete_generic')}
                testID="episode-delete"
              />
              <QvIcon
                name={QvIcons.ActionPen}
                onPress={() =>
                  openScreenWithPush(SCREEN_KEY_EPISODE_CREATE, { ehrId: episodeId, patientId })
                }
                accessibilityLabel={loc.t('ehr_edit_episode')}
                testID="episode-edit"
              />
            </>
          )
        }
      />
      {isWaiting ? (
        <QvSpinner />
      ) : (
        <Sections episode={episode}>
          {appointment && <AIAssistantSection appointment={appointment} />}
        </Sections>
      )}
    </Background>
  );
}

/**
 * Takes the loaded episode, never a missing one: the caller shows the spinner until it is there.
 */
interface SectionsProps {
  episode: Episode;
  /** Above them. */
  children: ReactNode;
}

/**
 * Unreadable fields are filtered out before the dividers are placed, so index counts visible rows.
 * If the first of three fields is unreadable, the second gets index 0 and no divider, and the
 * third gets index 1 and one above it.
 */
function Sections({ episode: { serviceNames, customFields }, children }: SectionsProps) {
  // The services have no field of their own in customFields, so they are presented as a made-up
  // text field. Two names become one row, joined by a comma, under the plural label; with no names
  // the row is left out.
  const names = serviceNames ?? [];
  return (
    <StretchedScrollView showsVerticalScrollIndicator={false}>
      <ResponsiveContainer style={styles.sections}>
        {children}
        {names.length > 0 && (
          <Row
            type={FIELD_TYPES.TEXT_FIELD}
            label={loc.t(names.length > 1 ? 'servicios' : 'servicio')}
            value={names.join(', ')}
          />
        )}
        <View>
          {(customFields ?? []).filter(isReadable).map((field, index) => (
            <View key={field.id ?? field.label}>
              {index > 0 && <QvDivider />}
              <Row {...field} />
            </View>
          ))}
        </View>
      </ResponsiveContainer>
    </StretchedScrollView>
  );
}

/**
 * Gives the services and the custom fields the same padding and white ground, whatever FieldReader
 * renders for their type.
 */
const Row = (field: CustomField) => (
  <View style={styles.row}>
    <FieldReader {...field} />
  </View>
);

const styles = StyleSheet.create({
  date: { flex: 1 },
  sections: { gap: 16 },
  row: { padding: 16, backgroundColor: palette.white },
});
