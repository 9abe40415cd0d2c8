/*
 * Draws a small link that opens the check-in report by its id and carries the patient's name in
 * its text.
 */
import { loc } from '@/core/localisation';
import { getPatientFullName, type PersonName } from '@/core/utils/texts';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_CHECKIN_REPORT } from '@/navigation/screens/patients';

interface CheckInReportLinkProps {
  checkinId: number;
  /**
   * Only used for the link's words; without it an empty name goes into the text and the link still
   * works.
   */
  patient?: PersonName | null;
}

/** To what the patient filled in before the visit. */
export const CheckInReportLink = ({ checkinId, patient }: CheckInReportLinkProps) => (
  <QvLink
    emphasis="medium"
    size="sm"
    iconName={QvIcons.ContentFileText}
    onPress={() => openScreenWithPush(SCREEN_KEY_CHECKIN_REPORT, { checkinId })}
    testID="check-in-report-link"
  >
    {loc.t('revidorida_mobile_patient_check_in_report', {
      patientName: getPatientFullName(patient ?? {}),
    })}
  </QvLink>
);
