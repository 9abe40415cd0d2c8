/*
 * Stacks the rows that sum up a patient: contact details, insurance, next visit and medical
 * background. Most share `Row`, and the contact and insurance ones lead to a section of the same
 * edit screen. The insurance and visit rows look up their own data and vanish when there is
 * nothing to tell, while email and phone always keep their place.
 */
import { View } from 'react-native';

import { format, getRelativeDate, HOUR_24_MINUTE_FORMAT } from '@/core/dates';
import { loc } from '@/core/localisation';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_APPOINTMENT_DETAILS } from '@/navigation/screens/appointments';
import {
  type PatientSection,
  SCREEN_KEY_PATIENT_DATA_EDIT_SECTION,
} from '@/navigation/screens/patients';
import { useQuery } from '@/store';
import { GET_PATIENT_EVENT_FUTURE } from '@/store/patients/queries';
import type { Patient } from '@/store/patients/types';

import { useRecordOptions } from '../data/useRecordOptions';
import { MedicalBackground } from './MedicalBackground';

/** How to reach the patient, who pays, when they come, and what to know before that. */
export function Overview({ patient }: { patient: Patient }) {
  const { id: patientId, email, phone } = patient;
  // Called while rendering, it returns the handler for a press; nothing opens until then.
  const edit = (sectionId: PatientSection) => () =>
    openScreenWithPush(SCREEN_KEY_PATIENT_DATA_EDIT_SECTION, { patientId, sectionId });

  // A missing email or phone is replaced by an invitation to add it, and the same press leads to
  // where that is done.
  return (
    <View>
      <Row
        icon={QvIcons.ContentMail}
        title={email || loc.t('patient_overview_add_email')}
        onPress={edit('contact')}
      />
      <Row
        icon={QvIcons.ActionPhone}
        title={phone || loc.t('patient_overview_add_phone')}
        onPress={edit('contact')}
      />
      <InsuranceRow patient={patient} onPress={edit('general')} />
      <NextVisitRow patientId={patientId} />
      <MedicalBackground patient={patient} />
    </View>
  );
}

interface RowProps {
  icon: string;
  title: string;
  subtitle?: string | null;
  onPress: () => void;
}

/**
 * `Boolean` matters for an empty subtitle: the bare string would otherwise become a child outside
 * of any text element.
 */
const Row = ({ icon, title, subtitle, onPress }: RowProps) => (
  <ListItem renderLeft={<QvIcon name={icon} size="md" />} onPress={onPress}>
    <ListItemTitle color="gray600">{title}</ListItemTitle>
    {Boolean(subtitle) && <ListItemSubtitle>{subtitle}</ListItemSubtitle>}
  </ListItem>
);

function InsuranceRow({ patient, onPress }: { patient: Patient; onPress: () => void }) {
  const { insuranceId, insuranceName, insuranceCardNumber } = patient;
  const insurances = useRecordOptions('insurances');
  // An id that is missing, 0 or negative gives no row. The check stands after the hook, which has
  // to run on every render.
  if (!insuranceId || insuranceId < 0) return null;
  // The name from the list comes first, then the one stored with the patient, and last a general
  // word, so the row has a title even while the list is empty.
  const listed = insurances.find(({ value }) => value === insuranceId);
  return (
    <Row
      icon={QvIcons.ActionShield}
      title={listed?.label || insuranceName || loc.t('insurance')}
      subtitle={insuranceCardNumber}
      onPress={onPress}
    />
  );
}

function NextVisitRow({ patientId }: { patientId: number }) {
  const { data } = useQuery(GET_PATIENT_EVENT_FUTURE, { variables: { id: patientId } });
  const visit = data?.patientEventFuture;
  // Covers loading, a failed query and a patient without a coming visit alike: the row appears
  // only once there is a start time.
  if (!visit?.startDateTime) return null;
  const { id: appointmentId, startDateTime, doctorName } = visit;
  const time = format(startDateTime, HOUR_24_MINUTE_FORMAT);
  // Filtering drops a missing doctor, so a visit at 14:30 reads "14:30" with no blank after it.
  return (
    <Row
      icon={QvIcons.ActionCalendar}
      title={`${loc.t('ehr_mobile_visits_tab_next_visit')} ${getRelativeDate(startDateTime)}`}
      subtitle={[time, doctorName].filter(Boolean).join(' ')}
      onPress={() => openScreenWithPush(SCREEN_KEY_APPOINTMENT_DETAILS, { appointmentId })}
    />
  );
}
