/*
 * Picks at most one translated reason for closing the composer, from the session's state, a
 * feature toggle and a query about the patient. Undefined means that writing is open.
 */
import { getShowGpFeatures } from '@/core/countrySettings';
import { loc } from '@/core/localisation';
import { useQuery } from '@/store';
import { getLocalCountryCode } from '@/store/environment';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import { CHECK_IF_PATIENT_IS_CALL_CENTER_OPERATOR } from '@/store/patients/queries';

interface Blocking {
  patientId: number;
  canSendMessages: boolean;
}

/** Why nobody can write here, if that is so. */
export function useBlockedNotice({ patientId, canSendMessages }: Blocking): string | undefined {
  const isInputDisabled = useUnleashFeatureToggle(UNLEASH_REGISTRY.ChatInputDisabled);
  // Skipped without a patient id or where the country has no GP features; the id is then undefined
  // and gives no notice.
  const callCenter = useQuery(CHECK_IF_PATIENT_IS_CALL_CENTER_OPERATOR, {
    variables: { patientId },
    skip: !patientId || !getShowGpFeatures(getLocalCountryCode()),
  }).data?.checkIfPatientIsCallCenterOperator?.id;

  // The first match wins, so a closed chat hides the other two reasons.
  if (!canSendMessages) return loc.t('chat_disabled_for_doctor_mobile');
  if (isInputDisabled) return loc.t('chat_for_doctors_send_message_doctor_side_blocked');
  return callCenter ? loc.t('chat_disabled_for_doctor_mobile_call_center') : undefined;
}
