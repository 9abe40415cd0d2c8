import { StyleSheet, View } from 'react-native';

import { FetchedView } from '@/components/fetched/FetchedView';
import { QvSpinner } from '@/components/QvSpinner';
import { getCapitalisedString } from '@/core/utils/texts';
import { KeyboardAvoidingView } from '@/design-system/layout/KeyboardAvoidingView';
import { palette } from '@/design-system/palette';
import type { CONVERSATION_SCREEN_KEY, MessageScreens } from '@/navigation/screens/messages';

import { InputContainer } from './composer/InputContainer';
import { useSending } from './composer/useSending';
import { NavigationBar } from './header/NavigationBar';
import { MessagesContainer } from './messages/MessagesContainer';
import { useChatSession } from './session/useChatSession';
import { useConversation } from './session/useConversation';

const toInitials = (name: string) =>
  name
    .split(' ')
    .filter(Boolean)
    .slice(0, 2)
    .map((word) => getCapitalisedString(word).charAt(0))
    .join('');

/** One patient's messages: read, answered, and live while the screen is there. */
export function ConversationScreen({
  patientId = 0,
  providerId,
  patientName = '',
}: MessageScreens[typeof CONVERSATION_SCREEN_KEY]) {
  const conversation = useConversation({ patientId, providerId });
  const session = useChatSession(conversation.data);
  const { outgoing, sendText } = useSending({ patientId, ...session });
  const name = conversation.data?.patient?.fullName || patientName;
  const { chat, messages, state } = session;

  return (
    <View style={styles.screen}>
      <NavigationBar title={name} />
      <KeyboardAvoidingView>
        <FetchedView fetched={conversation}>
          {({ readAt }) =>
            chat || messages.length > 0 ? (
              <MessagesContainer
                messages={messages}
                outgoing={outgoing}
                initials={toInitials(name)}
                readAt={Math.max(readAt, state.readAt)}
                onTopReached={session.loadOlder}
              />
            ) : (
              <QvSpinner />
            )
          }
        </FetchedView>
        <InputContainer
          patientId={patientId}
          onSend={sendText}
          onTyping={(isTyping) => chat?.setTyping(isTyping)}
        />
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: palette.white } });
