/*
 * Chooses the translation keys for an agenda without rows, from the kind of view and the user's
 * type.
 */
import type { TranslationKey } from '@/core/localisation';
import { isDoctorOrMedicalCenterUserTypeCode } from '@/core/session/userTypes';

interface EmptyTexts {
  heading: TranslationKey;
  body?: TranslationKey;
  /** Leads to the working hours; only some users may set them. */
  button?: TranslationKey;
}

export function getEmptyTexts(
  isAllEventsView: boolean,
  userTypeId: number | string | null | undefined,
): EmptyTexts {
  // Checked before the user's type, so in this view nobody gets a body or a button. Only heading
  // is sure to be there; callers must allow for the other two being absent.
  if (isAllEventsView) return { heading: 'mobile_no_results' };
  if (isDoctorOrMedicalCenterUserTypeCode(userTypeId)) {
    return {
      heading: 'doctor_app_calendar_empty_state_ind_clinic_admin_header',
      body: 'doctor_app_calendar_empty_state_ind_clinic_admin_body',
      button: 'doctor_app_calendar_empty_state_ind_clinic_admin_cta',
    };
  }
  return {
    heading: 'doctor_app_calendar_empty_state_general_header',
    body: 'doctor_app_calendar_empty_state_general_body',
  };
}
