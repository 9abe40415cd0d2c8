/*
 * Draws an outgoing entry as a pale bubble on the practice's side: the file by its name if there
 * is one, otherwise the text. The bubble gets no handler, so touching it does nothing.
 */
import { StyleSheet, View } from 'react-native';

import { QvText } from '@/design-system/QvText';

import type { Outgoing } from '../composer/useSending';
import { Bubble } from './Bubble';
import { FileLine } from './FileLine';
import { MessageTemplate } from './MessageTemplate';

/** What is on its way to the patient. */
export function OutgoingMessage({ outgoing: { text, file } }: { outgoing: Outgoing }) {
  return (
    <MessageTemplate isOwn>
      <View style={styles.pale} testID="message-on-its-way">
        <Bubble isOwn>
          {file ? <FileLine name={file.name} type={file.type} /> : <QvText>{text}</QvText>}
        </Bubble>
      </View>
    </MessageTemplate>
  );
}

const styles = StyleSheet.create({ pale: { opacity: 0.6 } });
