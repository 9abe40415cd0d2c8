/*
 * Shows a checkbox that is ticked while the patient may not reply, and saves each change at once.
 * The tick comes from the user's last choice if there is one, otherwise from the fetched
 * permission. The stored value says "can reply" and the box says "blocked", so the two are negated
 * against each other.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { showToast } from '@/core/logger';
import { QvCheckboxField } from '@/design-system/choices/QvCheckboxField';
import { palette } from '@/design-system/palette';
import { useMutation, useQuery } from '@/store';
import { UPDATE_CAN_PATIENT_REPLY_TO_CHAT } from '@/store/patients/mutations';
import { GET_CAN_PATIENT_REPLY_TO_CHAT } from '@/store/patients/queries';

import type { ChatPatient } from '../session/useConversation';

/** Keeps a patient from answering; only patients with an account of their own can. */
export function BlockSendingMessagesFromPatient({ patientId, patientProfileId }: ChatPatient) {
  const { data } = useQuery(GET_CAN_PATIENT_REPLY_TO_CHAT, { variables: { patientId } });
  const { action, loading } = useMutation(UPDATE_CAN_PATIENT_REPLY_TO_CHAT);
  const [chosen, setChosen] = useState<boolean>();
  const canReplyToChat = data?.checkCanPatientReplyToChat?.canReplyToChat;
  // The comparison binds tighter than ??, so this reads chosen ?? (canReplyToChat === false). A
  // fetched false ticks the box; once the user unticks it, chosen is false, which ?? keeps. An
  // unknown permission leaves it unticked.
  const isBlocked = chosen ?? canReplyToChat === false;

  /** Clear of the box, which may have been pressed by mistake. */
  const tell = (message: string) => showToast({ message, position: 'top' });

  async function change(isToBeBlocked: boolean) {
    // Set before the request, so that the box follows the press without waiting for the answer.
    setChosen(isToBeBlocked);
    try {
      await action({ variables: { patientId, canReplyToChat: !isToBeBlocked } });
      tell(
        isToBeBlocked
          ? loc.t('request_message_chat_patient_blocking_block_successful')
          : loc.t('request_message_chat_patient_blocking_unblock_successful'),
      );
    } catch {
      // A failed change puts the box back to the opposite of what was asked for.
      setChosen(!isToBeBlocked);
      tell(
        isToBeBlocked
          ? loc.t('request_message_chat_patient_blocking_block_error')
          : loc.t('request_message_chat_patient_blocking_unblock_error'),
      );
    }
  }

  // The box stays disabled until a real boolean has been fetched, during a save, and for patients
  // without a profile id.
  return (
    <View style={styles.row}>
      <QvCheckboxField
        label={loc.t('request_message_chat_patient_blocking_label')}
        isChecked={isBlocked}
        disabled={loading || typeof canReplyToChat !== 'boolean' || !patientProfileId}
        onChange={change}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderTopWidth: 1,
    borderTopColor: palette.gray200,
  },
});
