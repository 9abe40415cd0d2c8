import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'APPOINTMENT',
  actions: {
    clickJoinVideoConsulationButton: { name: 'press_join_videocall', tools },
    openDeduplicationPatientsModal: 'open_deduplication_patients_modal',
    clickNewPatientOnDeduplicationPatientsModal:
      'click_new_patient_on_deduplication_patients_modal',
    clickChoosePatientOnDeduplicationPatientsModal:
      'click_choose_patient_on_deduplication_patients_modal',
    changeAttendance: { name: 'change_attendance', tools },
  },
} satisfies TrackingCategoryDefinition;
