import { isDoctorOrMedicalCenterUserTypeCode } from '@/auth/userTypes';
import type { TranslationKey } from '@/core/localisation';

import { VIEW_MODES, type ViewMode } from '../state/constants';

interface EmptyTexts {
  heading: TranslationKey;
  body?: TranslationKey;
  /** Leads to the working hours; only some users may set them. */
  button?: TranslationKey;
}

export function getEmptyTexts(
  viewMode: ViewMode,
  userTypeId: number | string | null | undefined,
): EmptyTexts {
  if (viewMode === VIEW_MODES.ALL_EVENTS) return { heading: 'mobile_no_results' };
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
