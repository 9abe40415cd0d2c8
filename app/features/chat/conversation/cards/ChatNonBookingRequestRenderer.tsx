/*
 * Splits the text of a request into sections and draws them as a card: the first section is the
 * title, the others follow below a divider. When the second section is absent or empty, the whole
 * message goes to the default renderer instead.
 */
import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import { QvDivider } from '@/design-system/QvDivider';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { DefaultMessageRenderer, type MessageProps } from '../messages/DefaultMessageRenderer';
import { MessageTemplate } from '../messages/MessageTemplate';
import { parseNonBookingRequestContent } from './requestSections';

/** What a patient asks for, under its headings; a text without any is a message like others. */
export function ChatNonBookingRequestRenderer(props: MessageProps) {
  const { content, isOwn } = props.message;
  // "Report\n\nWhy: a:\nx" gives the title "Report" and one section with the heading "Why a" and
  // the text "x". A section whose id is null is drawn without a heading.
  const [type, ...sections] = parseNonBookingRequestContent(content);
  // Only the first section after the title is checked: for the contents "a", "" and "d" the
  // default renderer takes over, although a third section has text.
  if (!sections[0]?.content) return <DefaultMessageRenderer {...props} />;
  return (
    <MessageTemplate isOwn={isOwn} initials={props.initials}>
      <View style={styles.card}>
        <QvText type={textTypes.body.smallMedium} style={styles.type}>
          {type?.content}
        </QvText>
        <QvDivider />
        <View style={styles.sections}>
          {sections.map(({ id, content: text }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the sections of a text don't move
            <View key={index} style={styles.section}>
              {id && <QvText type={textTypes.body.smallMedium}>{id}</QvText>}
              <QvText type={textTypes.body.smallRegular} color="gray600">
                {text}
              </QvText>
            </View>
          ))}
        </View>
      </View>
    </MessageTemplate>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 280,
    maxWidth: '100%',
    marginVertical: 4,
    borderRadius: 16,
    borderWidth: 0.5,
    borderColor: palette.gray300,
    backgroundColor: palette.white,
  },
  type: { padding: 16 },
  sections: { paddingHorizontal: 16, paddingVertical: 6 },
  section: { paddingVertical: 10 },
});
