import { FlashList, type FlashListRef, type ListRenderItem } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useKeptPosition } from '@/components/recycling/useKeptPosition';

import type { Outgoing } from '../composer/useSending';
import type { ChatMessage } from '../session/chatMessage';
import { DaySeparator } from './DaySeparator';
import { DefaultMessageRenderer } from './DefaultMessageRenderer';
import { OutgoingMessage } from './OutgoingMessage';
import { type Row, toRows } from './rows';

interface MessagesContainerProps {
  messages: ChatMessage[];
  outgoing: Outgoing[];
  /** Of the patient. */
  initials: string;
  /** Up to when the patient has read, in ms. */
  readAt: number;
  onTopReached: () => void;
}

/** New messages follow at the end only for whoever looks at the end. */
const FROM_BOTTOM = { startRenderingFromBottom: true, autoscrollToBottomThreshold: 0.2 };

export function MessagesContainer(props: MessagesContainerProps) {
  const { messages, outgoing, initials, readAt, onTopReached } = props;
  const list = useRef<FlashListRef<Row>>(null);
  const { isHidden, start, onScroll, onLayout } = useKeptPosition(list);

  const renderItem: ListRenderItem<Row> = ({ item }) => {
    switch (item.kind) {
      case 'day':
        return <DaySeparator date={item.date} />;
      case 'outgoing':
        return <OutgoingMessage outgoing={item.outgoing} />;
      case 'message':
        return (
          <DefaultMessageRenderer
            message={item.message}
            isRead={item.message.createdAt <= readAt}
            initials={item.isFirstOfRun ? initials : undefined}
          />
        );
    }
  };

  return (
    <View style={styles.list} onLayout={onLayout}>
      {!isHidden && (
        <FlashList
          ref={list}
          data={toRows(messages, outgoing)}
          renderItem={renderItem}
          extraData={readAt}
          keyExtractor={({ key }) => key}
          getItemType={({ kind }) => kind}
          maintainVisibleContentPosition={FROM_BOTTOM}
          {...start}
          onScroll={onScroll}
          onStartReached={onTopReached}
          onStartReachedThreshold={1}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
          testID="messages"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 }, content: { paddingVertical: 8 } });
