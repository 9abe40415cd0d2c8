import { useSetAtom } from 'jotai';

import type { SheetProps } from '@/components/sheets/registry';
import { hideBottomSheet } from '@/components/sheets/show';
import { loc } from '@/core/localisation';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_CALENDAR } from '@/navigation/screens/shell';

import { showCreateVisitGuideAtom } from '../shared/atoms';
import { DoneSheet, HintSheet } from './GuideSheet';
import { ContactsPicture, PatientPicture, VisitPicture } from './pictures';
import { VisitTimeline } from './VisitTimeline';

declare module '@/components/sheets/ids' {
  interface SheetPayloads {
    NEW_PATIENT: { patientName: string };
  }
}

export const PatientDetailsSheet = ({ sheetId }: SheetProps<'PATIENT_DETAILS'>) => (
  <HintSheet
    id={sheetId}
    title={loc.t('doctor_app_start_guide_action_add_patient_popup_header')}
    texts={[loc.t('doctor_app_start_guide_action_add_patient_popup_descr')]}
  />
);

export const VisitDetailsSheet = ({ sheetId }: SheetProps<'VISIT_DETAILS'>) => (
  <HintSheet
    id={sheetId}
    title={loc.t('doctor_app_start_guide_action_add_visit_popup_header')}
    texts={[
      loc.t('doctor_app_start_guide_action_add_visit_popup_descr1'),
      loc.t('doctor_app_start_guide_action_add_visit_popup_descr2'),
    ]}
  />
);

export function NewPatientSheet({ sheetId, payload }: SheetProps<'NEW_PATIENT'>) {
  const setShowGuide = useSetAtom(showCreateVisitGuideAtom);

  function addVisit() {
    hideBottomSheet(sheetId);
    openScreenWithPush(SCREEN_KEY_CALENDAR);
    setShowGuide(true);
  }
  return (
    <DoneSheet
      id={sheetId}
      picture={<PatientPicture />}
      title={loc.t('doctor_app_start_guide_action_add_patient_confirmation_header')}
      text={loc.t('doctor_app_start_guide_action_add_patient_confirmation_descr', {
        PatientName: payload?.patientName ?? '',
      })}
      backText={loc.t('doctor_app_start_guide_action_add_patient_confirmation_cta1')}
      next={{
        text: loc.t('doctor_app_start_guide_action_add_patient_confirmation_cta2'),
        onPress: addVisit,
      }}
      isNextLast
    />
  );
}

export const ImportContactsSheet = ({ sheetId }: SheetProps<'IMPORT_CONTACTS'>) => (
  <DoneSheet
    id={sheetId}
    picture={<ContactsPicture />}
    title={loc.t(
      'doctor_app_start_guide_action_add_patient_import_phone_contact_list_modal_importing_header',
    )}
    text={loc.t(
      'doctor_app_start_guide_action_add_patient_import_phone_contact_list_modal_importing_descr',
    )}
    backText={loc.t(
      'doctor_app_start_guide_action_add_patient_import_phone_contact_list_modal_importing_cta',
    )}
  />
);

export const FirstVisitSheet = ({ sheetId }: SheetProps<'FIRST_VISIT'>) => (
  <DoneSheet
    id={sheetId}
    picture={<VisitPicture />}
    title={loc.t('doctor_app_start_guide_action_add_visit_confirmation_header')}
    text={loc.t('doctor_app_start_guide_action_add_visit_confirmation_descr')}
    backText={loc.t('doctor_app_start_guide_action_add_visit_confirmation_cta1')}
    next={{
      text: loc.t('doctor_app_start_guide_action_add_visit_confirmation_cta2'),
      onPress: () => hideBottomSheet(sheetId),
    }}
  >
    <VisitTimeline />
  </DoneSheet>
);
