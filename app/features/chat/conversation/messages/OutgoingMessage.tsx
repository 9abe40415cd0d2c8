import { StyleSheet, View } from 'react-native';

import { QvText } from '@/design-system/QvText';

import type { Outgoing } from '../composer/useSending';
import { Bubble } from './Bubble';
import { MessageTemplate } from './MessageTemplate';

/** What is on its way to the patient. */
export function OutgoingMessage({ outgoing }: { outgoing: Outgoing }) {
  return (
    <MessageTemplate isOwn>
      <View style={styles.pale} testID="message-on-its-way">
        <Bubble isOwn>
          <QvText>{outgoing.text}</QvText>
        </Bubble>
      </View>
    </MessageTemplate>
  );
}

const styles = StyleSheet.create({ pale: { opacity: 0.6 } });
