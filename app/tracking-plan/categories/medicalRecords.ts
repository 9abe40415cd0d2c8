/*
 * Names the tracked actions on medical records: opening the section, a tab or a single record,
 * downloading, logging in and withdrawing consent.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'MEDICAL_RECORDS',
  description: "A patient's medical records.",
  actions: {
    open: 'open',
    login: 'login',
    openExamsTab: 'open_exams_tab',
    openReportsTab: 'open_reports_tab',
    openMedicalRecordsTab: 'open_medical_records_tab',
    openMedicalRecord: 'open_medical_record',
    downloadsMedicalRecord: 'downloads_medical_record',
    withdrawConsent: 'withdraw_consent',
  },
} satisfies TrackingCategoryDefinition;
