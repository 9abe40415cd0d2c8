/*
 * Loads one category of conversations page by page and opens the conversation that is pressed.
 * useFetchedList gets the query and the way to read an answer; FetchedList draws its result as
 * rows, or the empty view.
 */
import { FetchedList } from '@/components/fetched/FetchedList';
import { useFetchedList } from '@/components/fetched/useFetchedList';
import { Empty } from '@/components/views/Empty';
import { loc } from '@/core/localisation';
import { QvIcons } from '@/design-system/QvIcons';
import { openScreenWithPush } from '@/navigation';
import { CONVERSATION_SCREEN_KEY } from '@/navigation/screens/messages';

import { ConversationItem } from './ConversationItem';
import { type Conversation, GET_CONVERSATIONS_LIST, type ListCategory } from './queries';

/**
 * An empty channel id would be the same key for several rows, so the patient's id steps in.
 * Loading and drawing use this one function and agree on what a row is.
 */
const getKey = ({ providerId, patient }: Conversation) => providerId || patient.id;

/** One of the two lists, the latest message first. */
export function Conversations({ category }: { category: ListCategory }) {
  const conversations = useFetchedList(GET_CONVERSATIONS_LIST, {
    variables: { category, providerNextToken: '' },
    // The token is passed on under the name of the query's variable. Without a token, or with no
    // answer at all, next is undefined and there is no further page.
    getPage({ getConversationList: answer }) {
      const { conversations: rows, providerNextToken } = answer ?? {};
      return { rows, next: providerNextToken ? { providerNextToken } : undefined };
    },
    getKey,
  });

  // The category goes along, so the conversation screen is told which list it was opened from. A
  // null name is turned into undefined, as if it were left out.
  const open = ({ patient, providerId }: Conversation) =>
    openScreenWithPush(CONVERSATION_SCREEN_KEY, {
      patientId: patient.id,
      providerId,
      patientName: patient.displayName ?? undefined,
      conversationListCategory: category,
    });

  return (
    <FetchedList
      list={conversations}
      getKey={getKey}
      isBelowButton
      renderRow={(conversation) => (
        <ConversationItem {...conversation} onPress={() => open(conversation)} />
      )}
      empty={
        <Empty
          iconName={QvIcons.ContentBubbleChatTexting}
          message={loc.t('messages_empties')}
          testID="no-conversations"
        />
      }
    />
  );
}
