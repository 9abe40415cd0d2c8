/*
 * Shows the patients in a modal with a search field and opens a conversation with the one pressed.
 * The search text lives in useGetPatients: typing sets it, and the hook's list is what is drawn.
 * The close button, the system's request to close and a choice all pass through close(), so the
 * text is reset whichever way the modal goes.
 */
import { StyleSheet, View } from 'react-native';

import { FetchedList } from '@/components/fetched/FetchedList';
import { Modal } from '@/components/modal/Modal';
import { ModalHeader } from '@/components/modal/ModalHeader';
import { Circle } from '@/components/views/Circle';
import { loc } from '@/core/localisation';
import { getInitials, getPatientFullName } from '@/core/utils/texts';
import { ScreenTitle } from '@/design-system/headers/ScreenTitle';
import { Roboto } from '@/design-system/ScaledText';
import { PatientListEmpty } from '@/features/patients/shared/PatientListEmpty';
import { PatientListItem } from '@/features/patients/shared/PatientListItem';
import { useGetPatients } from '@/features/patients/shared/useGetPatients';
import { openScreenWithPush } from '@/navigation';
import { CONVERSATION_SCREEN_KEY } from '@/navigation/screens/messages';
import type { PatientRow } from '@/store/patients/types';

import { getColor } from './avatar';

/**
 * The parent owns the visibility: onClose has to turn isVisible off, as nothing here hides the
 * modal by itself.
 */
interface SelectPatientsModalProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Whom to write to. The patients are asked for before it shows. */
export function SelectPatientsModal({ isVisible, onClose }: SelectPatientsModalProps) {
  const { patients, searchText, setSearchText } = useGetPatients();

  // The component stays mounted while hidden, so without the reset the next opening would start
  // with the old search.
  function close() {
    onClose();
    setSearchText('');
  }
  // Closes first, so that the modal doesn't stay over the conversation it opens. No providerId
  // goes along, since a patient row is all there is here; useConversation asks by patient id in
  // that case.
  function choose(patient: PatientRow) {
    close();
    openScreenWithPush(CONVERSATION_SCREEN_KEY, {
      patientId: patient.id,
      patientName: getPatientFullName(patient),
    });
  }

  // The empty view is told whether there is search text, so it can tell a search without matches
  // from a practice without patients.
  return (
    <Modal responsive visible={isVisible} onRequestClose={close}>
      <ModalHeader
        align="left"
        size="md"
        onClose={close}
        renderContent={
          <View style={styles.titles}>
            <ScreenTitle>{loc.t('chat_for_doctors_new_message_title')}</ScreenTitle>
            <Roboto size="sm" color="gray600" numberOfLines={1}>
              {loc.t('chat_for_doctors_new_message_subtitle')}
            </Roboto>
          </View>
        }
      />
      <FetchedList
        list={patients}
        search={{
          placeholder: loc.t('chat_for_doctors_search_box_placeholder'),
          onChangeText: setSearchText,
          testID: 'select-patient-modal',
        }}
        renderRow={(patient) => (
          <PatientListItem
            patient={patient}
            onPressPatient={choose}
            hasCaret={false}
            avatar={<Avatar name={getPatientFullName(patient)} />}
            testID="select-patient-modal-item"
          />
        )}
        empty={<PatientListEmpty hasSearchText={searchText !== ''} />}
        testID="patients-modal-list"
      />
    </Modal>
  );
}

function Avatar({ name }: { name: string }) {
  // Picked by the length of the name: 9 characters give 9 % 4 = 1, the second pair of colours, and
  // an empty name gives the first. Names of equal length share a colour.
  const { background, border } = getColor(name);
  return (
    <Circle size={32} color={background} borderColor={border}>
      <Roboto size="sm" weight="semiBold">
        {getInitials(name, 1)}
      </Roboto>
    </Circle>
  );
}

/**
 * Lets the two titles take up the width that the header leaves them.
 */
const styles = StyleSheet.create({ titles: { flex: 1 } });
