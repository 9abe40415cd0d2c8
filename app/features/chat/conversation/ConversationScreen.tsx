/*
 * Joins one patient's conversation record, its live chat session and the sending of messages into
 * a single screen. The fetched conversation feeds the session; the session's state, messages and
 * chat then feed the blocked notice, the sending hook and the message list. Texts that the user
 * has not sent yet are looked up by patient id, and a chosen template is added to them. The
 * message list, the checkbox that stops replies and the composer each have their own condition, so
 * one can be absent while the others show.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FetchedView } from '@/components/fetched/FetchedView';
import { QvSpinner } from '@/components/QvSpinner';
import { KeyboardAvoidingView } from '@/design-system/layout/KeyboardAvoidingView';
import { palette } from '@/design-system/palette';
import { RatePrompt } from '@/features/account/shared/RatePrompt';
import { PatientMissing } from '@/features/patients/shared/PatientMissing';
import { useChosenTemplate } from '@/features/templates/shared/useChosenTemplate';
import type { CONVERSATION_SCREEN_KEY, MessageScreens } from '@/navigation/screens/messages';

import { useHasUnsent, useUnsentTo } from '../unsent';
import { BlockedInput } from './blocking/BlockedInput';
import { BlockSendingMessagesFromPatient } from './blocking/BlockSendingMessagesFromPatient';
import { useBlockedNotice } from './blocking/useBlockedNotice';
import { useShowCanReplyToChatCheckbox } from './blocking/useShowCanReplyToChatCheckbox';
import { VisitsProvider } from './cards/visits/VisitsProvider';
import { InputContainer } from './composer/InputContainer';
import { TemplatesButton } from './composer/TemplatesButton';
import { useSending } from './composer/useSending';
import { MoveToFolderButton } from './header/MoveToFolderButton';
import { NavigationBar } from './header/NavigationBar';
import { MessagesContainer } from './messages/MessagesContainer';
import { useChatSession } from './session/useChatSession';
import { useConversation } from './session/useConversation';
import { useLeaveUnconnected } from './session/useLeaveUnconnected';
import { useWatching } from './session/useWatching';
import { useQuickReminder } from './useQuickReminder';

/** One patient's messages: read, answered, and live while the screen is there. */
export function ConversationScreen({
  patientId = 0,
  patientName = '',
  quickReminderParams,
  id: templateId,
  ...params
}: MessageScreens[typeof CONVERSATION_SCREEN_KEY]) {
  // Screens that return here name the patient alone.
  const [{ providerId, conversationListCategory }] = useState(params);
  // The second argument tells whether the caller passed a patient name; the default '' counts as
  // none.
  const { conversation, missing } = useConversation({ patientId, providerId }, patientName !== '');
  // Until the conversation is there, readAt is 0, so the Math.max further down leaves the
  // session's value in charge. With 500 fetched and 900 in the session, the list gets 900.
  const { channelUrl, readAt = 0, patient } = conversation.data ?? {};
  // The session gets undefined while the conversation is loading and also when the patient is
  // missing. Whatever is not picked out by name here stays in session and is passed on to
  // useSending.
  const { chat, state, messages, loadOlder, failures, ...session } = useChatSession(
    patientId,
    missing ? undefined : conversation.data,
  );
  const notice = useBlockedNotice({ patientId, ...state });
  const canBlockReplies = useShowCanReplyToChatCheckbox();
  // With || an empty full name also falls back to the name from the navigation parameters, which
  // ?? would not do.
  const name = patient?.fullName || patientName;
  const unsent = useUnsentTo(patientId);
  const { outgoing, hasSent, send } = useSending({
    patientId,
    patientName: name,
    chat,
    messages,
    ...session,
  });
  useWatching(chat);
  useLeaveUnconnected(failures, useHasUnsent(patientId), channelUrl);
  useQuickReminder(quickReminderParams);
  useChosenTemplate({ id: templateId, patient, onText: unsent.addText });

  // This return has to stay below all the hooks: React needs the same hooks in the same order on
  // each render, and missing can change between two of them.
  if (missing) return <PatientMissing message={missing} />;
  // Messages show as soon as there is a chat or at least one text: without a chat, 0 messages and
  // 1 outgoing make 1 > 0, so the list appears instead of the spinner. The composer gives way to a
  // notice and is also left out when the conversation failed to load.
  return (
    <View style={styles.screen}>
      {hasSent && <RatePrompt />}
      <NavigationBar title={name}>
        {conversationListCategory && (
          <MoveToFolderButton
            from={conversationListCategory}
            patientName={name}
            patientId={patientId}
            providerId={providerId}
          />
        )}
      </NavigationBar>
      <KeyboardAvoidingView>
        <FetchedView fetched={conversation}>
          {() =>
            chat || messages.length + outgoing.length > 0 ? (
              <VisitsProvider messages={messages} reconnections={state.reconnections}>
                <MessagesContainer
                  messages={messages}
                  outgoing={outgoing}
                  patientName={name}
                  readAt={Math.max(readAt, state.readAt)}
                  onTopReached={loadOlder}
                />
              </VisitsProvider>
            ) : (
              <QvSpinner />
            )
          }
        </FetchedView>
        {canBlockReplies && patient && <BlockSendingMessagesFromPatient {...patient} />}
        {notice && <BlockedInput notice={notice} />}
        {!notice && conversation.status !== 'failed' && (
          <InputContainer
            patientId={patientId}
            onSend={send}
            onTyping={(isTyping) => chat?.setTyping(isTyping)}
            customRightButton={<TemplatesButton patient={patient} />}
          />
        )}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: palette.white } });
