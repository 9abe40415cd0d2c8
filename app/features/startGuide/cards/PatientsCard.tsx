import { useSetAtom } from 'jotai';

import { trackEvent } from '@/analytics';
import { loc } from '@/core/localisation';
import { QvLink } from '@/design-system/QvLink';
import { openScreenWithPush } from '@/navigation';
import {
  SCREEN_KEY_IMPORT_CONTACTS,
  SCREEN_KEY_PATIENTS_LIST,
} from '@/navigation/screens/patients';
import { STATUS } from '@/store/startGuide/queries';

import { showCreatePatientGuideAtom } from '../shared/atoms';
import { ActionCard } from './ActionCard';

export function PatientsCard({ status }: { status?: number }) {
  const setShowGuide = useSetAtom(showCreatePatientGuideAtom);

  function addPatient() {
    trackEvent('startGuides', 'addPatient');
    // First the flag, so that the list finds the guide running.
    setShowGuide(true);
    openScreenWithPush(SCREEN_KEY_PATIENTS_LIST);
  }
  function importContacts() {
    trackEvent('startGuides', 'importPhone');
    openScreenWithPush(SCREEN_KEY_IMPORT_CONTACTS, { showImportContactsSheet: true });
  }

  const subtitles: Partial<Record<number, string>> = {
    [STATUS.isLocked]: '',
    [STATUS.isCompleted]: loc.t('doctor_app_start_guide_landing_page_action_patient_added_descr'),
  };
  return (
    <ActionCard
      status={status}
      title={loc.t('doctor_app_start_guide_landing_page_action_patient_header')}
      badge={
        status === STATUS.isLocked
          ? undefined
          : loc.t('doctor_app_start_guide_landing_page_action_patient_header_time_label')
      }
      subtitle={
        subtitles[status ?? STATUS.isTodo] ??
        loc.t('doctor_app_start_guide_landing_page_action_patient_descr')
      }
      onPress={addPatient}
      testID="guide-patients"
    >
      {status === STATUS.isCompleted && (
        <QvLink inline size="sm" onPress={importContacts}>
          {loc.t('doctor_app_start_guide_landing_page_action_patient_added_cta_add_phone_contacts')}
        </QvLink>
      )}
    </ActionCard>
  );
}
