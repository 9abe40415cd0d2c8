/*
 * Draws the conversation as a recycling list: what has arrived, then what is on its way, turned
 * into rows by toRows. Three hooks share the list's ref: one for the kept position, one that holds
 * the reader at the end or reports news, one that asks for older messages. Each scroll event is
 * passed through all three.
 */
import type { FlashListRef, ListRenderItem } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { RecyclingList } from '@/components/recycling/RecyclingList';
import { useKeptPosition } from '@/components/recycling/useKeptPosition';
import { getInitials } from '@/core/utils/texts';

import { CUSTOM_CHAT_RENDERERS } from '../cards/customRenderers';
import type { ChatMessage } from '../session/chatMessage';
import { DaySeparator } from './DaySeparator';
import { DefaultMessageRenderer } from './DefaultMessageRenderer';
import { NewMessageHint } from './NewMessageHint';
import { type Row, toRows } from './rows';
import { useOlderMessages } from './useOlderMessages';
import { useStickToEnd } from './useStickToEnd';

interface MessagesContainerProps {
  messages: ChatMessage[];
  /** Those on their way to the patient. */
  outgoing: ChatMessage[];
  patientName: string;
  /** Up to when the patient has read, in ms. */
  readAt: number;
  onTopReached: () => void;
}

/** Rows of one type are drawn anew with each other's content. */
const getType = (row: Row) => (row.kind === 'message' ? row.message.type : row.kind);

/**
 * Kept outside the component, so that the list gets the same object with each render.
 */
const FROM_BOTTOM = { startRenderingFromBottom: true };

export function MessagesContainer(props: MessagesContainerProps) {
  const { messages, outgoing, patientName, readAt, onTopReached } = props;
  const list = useRef<FlashListRef<Row>>(null);
  const { isHidden, start, onScroll, onLayout } = useKeptPosition(list);
  // A new id at the end of outgoing leads the sender down. Once outgoing is empty the id is
  // undefined, which the hook ignores, so an arrival doesn't scroll by itself.
  const end = useStickToEnd(list, {
    own: outgoing.at(-1)?.messageId,
    theirs: messages.findLast(({ isOwn }) => !isOwn)?.messageId,
  });
  // The first message is the oldest. Its id changes when older ones are put before it, and the
  // hook then looks whether there are enough above.
  const lookForTop = useOlderMessages(list, messages[0]?.messageId, onTopReached);

  // Depends on readAt, which isn't part of a row. That is why it is also passed as extraData: rows
  // that stay the same object would otherwise keep showing the old status.
  const renderItem: ListRenderItem<Row> = ({ item }) => {
    if (item.kind === 'day') return <DaySeparator date={item.date} />;
    const { message, isFirstOfRun } = item;
    const Renderer = CUSTOM_CHAT_RENDERERS.get(message.type) ?? DefaultMessageRenderer;
    return (
      <Renderer
        message={message}
        isRead={message.createdAt <= readAt}
        initials={isFirstOfRun ? getInitials(patientName, 2) : undefined}
      />
    );
  };

  return (
    <View style={styles.list} onLayout={onLayout}>
      {!isHidden && (
        <RecyclingList
          ref={list}
          data={toRows([...messages, ...outgoing])}
          renderItem={renderItem}
          extraData={readAt}
          keyExtractor={({ key }) => key}
          getItemType={getType}
          maintainVisibleContentPosition={FROM_BOTTOM}
          {...start}
          onScroll={(event) => {
            // Runs before the other two, and may be missing.
            onScroll?.(event);
            end.watch(event.nativeEvent);
            lookForTop();
          }}
          onContentSizeChange={end.stay}
          onLayout={end.stay}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
          testID="messages"
        />
      )}
      {end.hasNews && <NewMessageHint onPress={end.goToEnd} />}
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 }, content: { paddingVertical: 8 } });
