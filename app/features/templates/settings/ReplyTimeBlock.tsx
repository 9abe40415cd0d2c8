/*
 * Shows the average reply time above two explanations that open on a press. The time is passed in
 * and put into words by `getAverageReplyTime`, also when there is none, so the line is there even
 * while the figure is loading or unknown. Each explanation keeps its own open state, so both can
 * be open at once.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { loc, type TranslationKey } from '@/core/localisation';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { Roboto } from '@/design-system/ScaledText';
import { Touchable } from '@/design-system/Touchable';
import { textTypes } from '@/design-system/typography';

import { getAverageReplyTime } from './replyTime';

/** How fast patients are answered, why that matters and how to be faster. */
export const ReplyTimeBlock = ({ replyTime }: { replyTime?: number | null }) => (
  <View>
    <View style={styles.time}>
      <QvIcon name={QvIcons.ActionAlarmClock} size="sm" color="turquoise" />
      <Roboto weight="semiBold" color="turquoise" style={styles.text}>
        {getAverageReplyTime(replyTime)}
      </Roboto>
    </View>
    <Explanation
      title="chat_for_doctors_sidebar_reply_time_explanation_1_title"
      text="chat_for_doctors_sidebar_reply_time_explanation_1_dropdown"
    />
    <Explanation
      title="chat_for_doctors_sidebar_reply_time_explanation_2_title"
      text="chat_for_doctors_sidebar_reply_time_explanation_2_dropdown"
    />
  </View>
);

/**
 * A title that shows or hides its text. The text is mounted only while open, so a closed one takes
 * up no room.
 */
function Explanation({ title, text }: { title: TranslationKey; text: TranslationKey }) {
  // Starts closed and is forgotten on unmounting, so each visit to the screen begins with the
  // titles alone.
  const [isOpen, setIsOpen] = useState(false);
  // The caret changes with the state, and `aria-expanded` tells screen readers the same; both come
  // from `isOpen` and so can't disagree.
  return (
    <>
      <Touchable activeOpacity={1} aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
        <View style={styles.title}>
          <QvIcon name={isOpen ? QvIcons.CaretCaret : QvIcons.CaretCaretRight} color="gray500" />
          <QvText style={styles.text}>{loc.t(title)}</QvText>
        </View>
      </Touchable>
      {isOpen && (
        <QvText type={textTypes.body.smallRegular} color="gray600" style={styles.explanation}>
          {loc.t(text)}
        </QvText>
      )}
    </>
  );
}

/**
 * `title` is at least 44 high to give a comfortable target for the finger, and `text` takes the
 * width left beside the icon so that long lines wrap.
 */
const styles = StyleSheet.create({
  time: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 16 },
  title: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1 },
  explanation: { paddingLeft: 30, paddingBottom: 12 },
});
