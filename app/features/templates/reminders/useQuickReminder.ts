/*
 * Finds the template behind a quick reminder and offers its text, a way to send it and a way to
 * edit it. Sending goes through `sendIntoConversation`, one run at a time, and then leads to the
 * patient's conversation. A time noted during one try is kept in a ref for the next.
 */
import { useRef } from 'react';

import { useIsShown } from '@/components/saving/useIsShown';
import { useOneAtATime } from '@/components/saving/useOneAtATime';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { sendIntoConversation } from '@/features/chat/shared/openConversations';
import { openScreenWithPush, popToScreen } from '@/navigation';
import {
  CONVERSATION_SCREEN_KEY,
  MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW,
} from '@/navigation/screens/messages';
import { useLeadOn } from '@/navigation/useLeadOn';
import { NETWORK_REQUEST_FAILED } from '@/platform/http';
import { useMutation, useQuery } from '@/store';

import { GET_TEMPLATES, SEND_QUICK_REMINDER } from '../requests';
import { getEditorParams, getText, quickReminderTypes } from '../templates';

/**
 * Limited to the keys of `quickReminderTypes`, so a kind added there must get its entry in
 * `messageTypes` before this compiles.
 */
type PreviewType = keyof typeof quickReminderTypes;

/** The types of the messages that the reminders arrive as. */
const messageTypes: Record<PreviewType, string[]> = {
  CONFIRM_ATTENDANCE: ['CONFIRM_ATTENDANCE', 'ATTENDANCE_CONFIRMATION'],
  REQUEST_BOOKING: ['REQUEST_BOOKING'],
};

/** A reminder's present text, with what sends it and what changes it. */
export function useQuickReminder(previewType: PreviewType, patientId: number) {
  const type = quickReminderTypes[previewType];
  const templates = useQuery(GET_TEMPLATES).data?.getTemplates;
  // Undefined until the templates have loaded, or if none has this type; the text is then empty
  // and `edit` undefined.
  const template = templates?.find((each) => each.type === type);
  const { action } = useMutation(SEND_QUICK_REMINDER);
  const { isRunning, run } = useOneAtATime();
  const leadOn = useLeadOn();
  const isShown = useIsShown();
  /** Of the first try. */
  const since = useRef<number>(undefined);

  return {
    previewText: template ? getText(template) : '',
    isSending: isRunning,
    // `about` names either the patient or the visit and is merged with the type, so visit 7 sends
    // `{ type, bookingId: 7 }`.
    send: (about: { patientId: number } | { bookingId: number }) =>
      run(async () => {
        await sendIntoConversation(patientId, {
          since: since.current,
          // Kept in a ref because a new time needs no render, yet must outlast this run so that a
          // retry can pass it as `since`.
          noteSince: (time) => {
            since.current = time;
          },
          // Recognises the reminder among messages by type; a request to confirm may carry either
          // of two.
          isIt: (message) => messageTypes[previewType].includes(message.type),
          async send() {
            // Who has gone back while nothing happened has given it up.
            if (!isShown()) throw new TypeError(NETWORK_REQUEST_FAILED);
            return action({ variables: { input: { type, ...about } } });
          },
        });
        // Reached only if the sending didn't throw, so after a failure the doctor stays on this
        // screen and can try again.
        leadOn(() => popToScreen(CONVERSATION_SCREEN_KEY, { patientId }));
      }, tellNetworkFailure),
    edit:
      template &&
      (() =>
        openScreenWithPush(MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW, {
          ...getEditorParams(template),
          previewType,
        })),
  };
}
