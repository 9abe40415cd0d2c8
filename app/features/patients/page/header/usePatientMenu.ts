/*
 * Builds the list of actions for one patient's menu, and tells whether one of them is still
 * running. The two blocking toggles each go through `useInstantSetting`, which holds the current
 * value and calls one of a pair of mutations for the wanted one. Deleting takes a longer path: the
 * option opens an alert, its confirmation hands `deleteAndLeave` to `remove`, and only after the
 * mutation does the screen close. Saving and deleting states flow together into `isBusy`.
 */
import type { ActionSheetOption } from '@/components/modal/ActionSheet';
import { useDeletion } from '@/components/saving/useDeletion';
import { useInstantSetting } from '@/components/saving/useInstantSetting';
import { getAllowBlockPatient } from '@/core/countrySettings';
import { loc } from '@/core/localisation';
import { getLocalCountry } from '@/core/markets';
import {
  isUserTypePermissionGranted,
  PERMISSION__DELETE_MEDICAL_CENTER_PATIENT,
} from '@/core/permissions';
import { getPatientFullName } from '@/core/utils/texts';
import { openScreenWithPush } from '@/navigation';
import {
  SCREEN_KEY_PATIENT_DATA_EDIT_SECTION,
  SCREEN_KEY_PATIENTS_LIST,
} from '@/navigation/screens/patients';
import { SCREEN_KEY_CALENDAR } from '@/navigation/screens/shell';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { showAlert } from '@/platform/alert';
import { useMutation, useQuery } from '@/store';
import {
  BOOKING_BLOCK,
  BOOKING_UNBLOCK,
  DELETE_PATIENT,
  SENDING_MESSAGES_BLOCK,
  SENDING_MESSAGES_UNBLOCK,
} from '@/store/patients/mutations';
import type { Patient } from '@/store/patients/types';
import { GET_PROFILE } from '@/store/user/queries';
import { useProfileAccesses } from '@/store/user/useProfileAccesses';

/** What can be done with the patient beside reaching them. */
export function usePatientMenu(patient: Patient) {
  const { id, phone, blocked, hasChatBlocked, isFromMedicalCenter } = patient;
  const userType = useQuery(GET_PROFILE).data?.getProfile?.userType;
  const blockChat = useMutation(SENDING_MESSAGES_BLOCK).action;
  const unblockChat = useMutation(SENDING_MESSAGES_UNBLOCK).action;
  // The callback gets the state that is wanted, not the one that was: true picks the blocking
  // mutation, false the unblocking one. A missing flag counts as not blocked.
  const chatBlock = useInstantSetting(Boolean(hasChatBlocked), (isWanted) =>
    (isWanted ? blockChat : unblockChat)({ variables: { input: {}, patientId: id } }),
  );
  const ban = useMutation(BOOKING_BLOCK).action;
  const unban = useMutation(BOOKING_UNBLOCK).action;
  // These two mutations take the bare id as `input`, while the chat ones want an empty `input`
  // with the id beside it.
  const bookingBan = useInstantSetting(Boolean(blocked), (isWanted) =>
    (isWanted ? ban : unban)({ variables: { input: id } }),
  );
  const { action: deletePatient } = useMutation(DELETE_PATIENT);
  const { isDeleting, remove } = useDeletion();
  const { hasAccessToPatients } = useProfileAccesses();
  const close = useCloseScreen();

  // The deletion is awaited first, so a rejected mutation leaves the user on the patient's screen.
  async function deleteAndLeave() {
    await deletePatient({ variables: { id } });
    // Who has no access to the patients can't be sent to their list, and lands in the calendar
    // instead.
    close(() =>
      openScreenWithPush(hasAccessToPatients ? SCREEN_KEY_PATIENTS_LIST : SCREEN_KEY_CALENDAR),
    );
  }

  const askToDelete = () =>
    showAlert(
      getPatientFullName(patient),
      loc.t('seguro_que_desea_borrar_los_datos_de_este_paciente'),
      [
        { text: loc.t('no'), style: 'cancel' },
        {
          text: loc.t('delete_patient'),
          style: 'destructive',
          // `remove` receives the function itself, not a promise, so nothing is sent before it
          // decides to call it.
          onPress: () =>
            void remove(deleteAndLeave, loc.t('delete_patient'), getPatientFullName(patient)),
        },
      ],
    );

  // Someone already banned keeps the option even without a phone, or they could not be unbanned
  // from here. With no ban and no phone it is left out. The result may be the phone's text, hence
  // the `Boolean` in the list below.
  const canBan = getAllowBlockPatient(getLocalCountry().id) && (blocked || phone);
  // The permission matters only for patients of a medical center; the others can be deleted
  // whatever the user type.
  const canDelete =
    !isFromMedicalCenter ||
    isUserTypePermissionGranted(PERMISSION__DELETE_MEDICAL_CENTER_PATIENT, userType);

  const options: (ActionSheetOption | false)[] = [
    {
      title: loc.t('edit'),
      action: () =>
        openScreenWithPush(SCREEN_KEY_PATIENT_DATA_EDIT_SECTION, {
          patientId: id,
          sectionId: 'general',
        }),
    },
    {
      title: loc.t(
        hasChatBlocked
          ? 'patient_details_unblock_messages_cta'
          : 'patient_details_block_messages_cta',
      ),
      action: () => void chatBlock.choose(!chatBlock.value),
    },
    Boolean(canBan) && {
      title: loc.t(
        blocked
          ? 'block_patients_patient_details_unban_cta'
          : 'block_patients_patient_details_ban_cta',
      ),
      action: () => void bookingBan.choose(!bookingBan.value),
    },
    canDelete && { title: loc.t('delete_patient'), action: askToDelete, destructive: true },
  ];
  // Options that don't apply are `false` in the list and are dropped here, so callers get real
  // entries only.
  return {
    options: options.filter((option) => option !== false),
    isBusy: chatBlock.isSaving || bookingBan.isSaving || isDeleting,
  };
}
