import { useNavigation } from '@react-navigation/native';

import { useOnChange } from '@/core/effects';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { getStoreClient } from '@/store';
import { askNow } from '@/store/askNow';
import { GET_PROFILE_URL } from '@/store/clinicDoctors/queries';
import { GET_PATIENT_APPOINTMENT_DETAILS_NOUTM } from '@/store/patients/visitQueries';
import { GET_PROFILE } from '@/store/user/queries';

import { GET_TEMPLATES } from '../requests';
import { ABOUT_BOOKING, ABOUT_VISIT, getTemplateText } from './templateText';

interface Patient {
  patientId: number;
  fullName: string;
  futureBookingId?: number | null;
}

interface ChosenTemplate {
  /** The screen's parameter of this name: it is taken away, so that the same one can be chosen again. */
  id?: number | string;
  patient?: Patient;
  onText: (text: string) => void;
}

/** Writes a template that was chosen on another screen for the patient. */
export function useChosenTemplate({ id, patient, onText }: ChosenTemplate) {
  const navigation = useNavigation<{ setParams: (params: object) => void }>();

  useOnChange(patient && id, () => {
    if (!id || !patient) return;
    navigation.setParams({ id: undefined });
    writeTemplate(id, patient)
      .then((text) => text && onText(text))
      .catch(tellNetworkFailure);
  });
}

async function writeTemplate(id: number | string, patient: Patient) {
  const client = await getStoreClient();
  const { data } = await client.query({ query: GET_TEMPLATES });
  // A link brings the id as text.
  const template = data?.getTemplates?.find((each) => String(each.id) === String(id));
  if (!template) return undefined;
  return getTemplateText(template, {
    patient,
    visit: template.type === ABOUT_VISIT ? await getNextVisit(patient) : undefined,
    profileUrl: template.type === ABOUT_BOOKING ? await getProfileUrl() : undefined,
  });
}

async function getNextVisit({ patientId, futureBookingId }: Patient) {
  if (!futureBookingId) return undefined;
  // A copy may name the time from which the visit has been moved.
  const variables = { id: patientId, eventId: futureBookingId };
  return (await askNow(GET_PATIENT_APPOINTMENT_DETAILS_NOUTM, variables))
    .getPatientAppointmentDetails;
}

async function getProfileUrl() {
  const client = await getStoreClient();
  const profile = (await client.query({ query: GET_PROFILE })).data?.getProfile;
  if (!profile) return undefined;
  const { data } = await client.query({
    query: GET_PROFILE_URL,
    variables: {
      id: profile.id,
      utmSource: 'app',
      utmMedium: 'chat',
      utmCampaign: 'invitation_for_user_booking',
    },
  });
  return data?.getDoctorUrl?.doctorUrl;
}
