/*
 * Shows who the visit is for and, below, the links that go with that patient: write a message,
 * read the check-in report, read the booking answers. The row opens the patient's details when
 * that is allowed. The answers are fetched here by the visit's id, so their link can turn up after
 * the rest, and a failed fetch takes its place with a notice.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { FailedPart } from '@/components/fetched/FailedPart';
import { loc } from '@/core/localisation';
import { getPatientFullName } from '@/core/utils/texts';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';
import { PatientPanel } from '@/features/patients/shared/PatientPanel';
import { CheckInReportLink } from '@/features/records/shared/CheckInReportLink';
import { SelectMessageTemplate } from '@/features/templates/shared/SelectMessageTemplate';
import { useShowSendMessage } from '@/features/templates/shared/useShowSendMessage';
import { openScreenWithPush } from '@/navigation';
import {
  SCREEN_KEY_PATIENT_ANSWERS,
  SCREEN_KEY_PATIENT_DETAILS,
} from '@/navigation/screens/patients';
import type { Appointment } from '@/store/appointments/types';

import { DetailsItem } from './DetailsItem';
import { useBookingAnswers } from './useBookingAnswers';

interface PatientItemProps {
  appointment: Appointment;
  navigateToPatientDisabled?: boolean;
}

/** The patient, with what they have told before the visit. */
export function PatientItem({ appointment, navigateToPatientDisabled }: PatientItemProps) {
  const { id, patient, checkinId } = appointment;
  const { answers, failed } = useBookingAnswers(id);
  // Answers alone are not enough: the link's text names the patient, so a visit without one offers
  // no answers.
  const hasAnswers = patient !== null && answers.length > 0;
  const answersText = loc.t('mobile_questions_answer_link', {
    patientName: patient ? getPatientFullName(patient) : '',
  });
  const canBeWrittenTo = useShowSendMessage(patient);
  // One condition rules both the caret and the press handler, so a row that can't be opened
  // doesn't look as if it could. A deleted patient has no details to go to, and a caller can
  // switch the way there off with navigateToPatientDisabled.
  const canBeOpened = patient && !patient.deleted && !navigateToPatientDisabled;

  function openAnswers() {
    trackEvent('bookingRulesQuestions', 'answersViewAnswersClicked', {
      label: 'doctor_app_answers',
      properties: { appointment_id: id },
    });
    // The answers already fetched are handed over as they are. A null phone becomes undefined,
    // which leaves the parameter unset.
    openScreenWithPush(SCREEN_KEY_PATIENT_ANSWERS, {
      patientAnswers: answers,
      phone: patient?.phone ?? undefined,
    });
  }

  // The block of links has padding of its own, so it is rendered only when at least one of its
  // parts is; otherwise an empty white strip would stay under the patient. A failed fetch counts
  // as a part, as its notice is shown there too.
  return (
    <>
      <DetailsItem
        icon="human-user"
        hasDivider={false}
        renderRight={canBeOpened && <QvIcon name={QvIcons.CaretCaretRight} />}
        onPress={
          canBeOpened
            ? () =>
                openScreenWithPush(SCREEN_KEY_PATIENT_DETAILS, {
                  patientId: patient.id,
                  eventId: id,
                })
            : undefined
        }
        testID="appointment-patient"
      >
        <PatientPanel patient={patient} />
      </DetailsItem>
      {(canBeWrittenTo || Boolean(checkinId) || hasAnswers || failed) && (
        <View style={styles.links}>
          {canBeWrittenTo && <SelectMessageTemplate type="link" appointment={appointment} />}
          {checkinId ? <CheckInReportLink checkinId={checkinId} patient={patient} /> : null}
          {hasAnswers && (
            <QvLink
              iconName={QvIcons.ActionQuestion}
              emphasis="medium"
              size="sm"
              onPress={openAnswers}
              testID="patient-answers-link"
            >
              {answersText}
            </QvLink>
          )}
          {failed && <FailedPart name={answersText} {...failed} />}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  links: {
    alignItems: 'flex-start',
    gap: 8,
    paddingLeft: 50,
    paddingRight: 16,
    paddingBottom: 8,
    backgroundColor: palette.white,
  },
});
