/*
 * Draws one visit of a patient's history: a pressable row with date, service and status dot, any
 * kept text below it, and links to the episode and the check-in report. The visit's data and the
 * user's rights together decide which links appear. Each press goes to one of the local functions,
 * which open a screen and mostly record an event first. Rights come from the parent, so the item
 * asks for none itself.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { Circle } from '@/components/views/Circle';
import { calendar } from '@/core/dates';
import { loc } from '@/core/localisation';
import type { PersonName } from '@/core/utils/texts';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { palette } from '@/design-system/palette';
import { QvBadge } from '@/design-system/QvBadge';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';
import { openScreenWithPush, popScreen } from '@/navigation';
import { SCREEN_KEY_APPOINTMENT_DETAILS } from '@/navigation/screens/appointments';
import { SCREEN_KEY_EPISODE_CREATE, SCREEN_KEY_EPISODE_DETAIL } from '@/navigation/screens/records';
import type { PatientVisit } from '@/store/patients/visitTypes';
import type { ActionKey } from '@/tracking-plan';

import { KeptText } from '../editor/KeptText';
import { CheckInReportLink } from '../shared/CheckInReportLink';
import type { useEpisodeRights } from '../useEpisodeRights';
import { getAppointmentStatusColor } from './statusColor';

/**
 * A patient's name with the ids that the history needs; ownerId is what the parent looks up the
 * rights by.
 */
export interface HistoryPatient extends PersonName {
  id: number;
  ownerId?: number | null;
}

interface VisitItemProps {
  visit: PatientVisit;
  patient: HistoryPatient;
  /**
   * isIncluded lets the user read episodes. canWrite implies it, because the hook joins it with
   * the right to write.
   */
  rights: ReturnType<typeof useEpisodeRights>;
  /** The patient's page was opened from this visit: it lies below. */
  isOrigin: boolean;
}

/** A visit with what ties it to the medical record. */
export function VisitItem({ visit, patient, rights, isOrigin }: VisitItemProps) {
  const { id, startDateTime, status, attendance, serviceName, checkinId, episode } = visit;
  const { id: patientId } = patient;
  const { isIncluded, canWrite } = rights;

  // Builds the properties shared by the item's events. With false as second argument the event
  // carries no visit id, but still the patient's and the episode's.
  const track = (action: ActionKey<'ehrVisits'>, isRelatedToVisit = true) =>
    trackEvent('ehrVisits', action, {
      properties: {
        isRelatedToVisit,
        patientId,
        episodeId: episode?.id,
        visitId: isRelatedToVisit ? id : null,
      },
    });

  function openVisit() {
    // Going back reveals the visit that is already open, where a push would stack a second copy of
    // it. This way out records no event.
    if (isOrigin) return popScreen();
    track('clickVisit');
    // The episode is passed along only if it has a date; otherwise the screen gets undefined for
    // it.
    openScreenWithPush(SCREEN_KEY_APPOINTMENT_DETAILS, {
      appointmentId: id,
      episode: episode?.date ? { id: episode.id, date: episode.date } : undefined,
      navigateToPatientDisabled: true,
    });
  }

  // Creating and editing share one screen and differ in their parameters: a new episode is tied to
  // the visit by eventId, an existing one is named by ehrId.
  function createEpisode() {
    track('editEpisode');
    openScreenWithPush(SCREEN_KEY_EPISODE_CREATE, { patientId, eventId: id });
  }

  function editEpisode() {
    track('viewEpisode');
    openScreenWithPush(SCREEN_KEY_EPISODE_CREATE, { patientId, ehrId: episode?.id });
  }

  function readEpisode() {
    // The link is drawn only with an episode, but the function cannot see that, so this check
    // narrows the type for the id below.
    if (!episode) return;
    track('clickVisit', false);
    openScreenWithPush(SCREEN_KEY_EPISODE_DETAIL, {
      episodeId: episode.id,
      appointmentId: id,
      patientId,
    });
  }

  // One episode per visit: as soon as there is one, the link for creating gives way to those for
  // editing and reading.
  const canCreate = canWrite && !episode;
  // Saves an empty padded strip below the row. A visit with an episode, but with isIncluded false
  // and no checkinId, gives false. Editing needs no term of its own, since canWrite implies
  // isIncluded. A new link needs its condition added here too, or it may stay hidden.
  const hasLinks = canCreate || (isIncluded && Boolean(episode)) || Boolean(checkinId);
  return (
    <View style={styles.item} testID={`visit-${id}`}>
      <ListItem
        onPress={openVisit}
        renderLeft={<Circle size={12} color={getAppointmentStatusColor(status, attendance)} />}
        renderRight={<QvIcon name={QvIcons.CaretCaretRight} />}
      >
        <View style={styles.title}>
          <ListItemTitle>{startDateTime && calendar(startDateTime)}</ListItemTitle>
          {isIncluded && episode && (
            <QvBadge color="blue" emphasis="low">
              {loc.t('ehr_mobile_visits_tab_episode_tag')}
            </QvBadge>
          )}
        </View>
        <ListItemSubtitle>{serviceName}</ListItemSubtitle>
      </ListItem>
      <KeptText patientId={patientId} ehrId={episode?.id} eventId={id} />
      {hasLinks && (
        <View style={styles.links}>
          {canCreate && (
            <Link
              icon={QvIcons.ActionPlus}
              text={loc.t('ehr_create_new_episode')}
              onPress={createEpisode}
            />
          )}
          {episode && canWrite && (
            <Link
              icon={QvIcons.ActionPen}
              text={loc.t('ehr_edit_episode')}
              onPress={editEpisode}
              testID="visit-edit-episode"
            />
          )}
          {episode && isIncluded && (
            <Link
              icon={QvIcons.ActionShow}
              text={loc.t('pms_view_clinical_episode_cta')}
              onPress={readEpisode}
            />
          )}
          {checkinId ? <CheckInReportLink checkinId={checkinId} patient={patient} /> : null}
        </View>
      )}
    </View>
  );
}

/**
 * testID is optional; of the links here only the one for editing sets it.
 */
interface LinkProps {
  icon: string;
  text: string;
  onPress: () => void;
  testID?: string;
}

/**
 * Gives the links one look; onPress and testID reach QvLink through the rest properties.
 */
const Link = ({ icon, text, ...rest }: LinkProps) => (
  <QvLink emphasis="medium" size="sm" iconName={icon} {...rest}>
    {text}
  </QvLink>
);

/**
 * The links wrap onto a new line when they don't fit, and their left padding sets them in from the
 * item's edge.
 */
const styles = StyleSheet.create({
  item: {
    backgroundColor: palette.white,
    borderBottomWidth: 1,
    borderBottomColor: palette.gray200,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 16,
    paddingLeft: 50,
    paddingRight: 16,
    paddingBottom: 8,
  },
});
