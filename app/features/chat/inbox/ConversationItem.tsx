/*
 * Draws one row of the inbox: the patient's name with a badge, and below it the last message or a
 * note that something is still unsent. The row's data comes in as props from the list, while the
 * unsent state is read here by patient id.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvBadge } from '@/design-system/QvBadge';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { useHasUnsent } from '../unsent';
import type { Conversation } from './queries';

/** Who hasn't been seen at the practice yet. */
const PATIENT_TYPE_LEAD = 'lead';

/**
 * Takes the fields of a conversation as they are, so that the list can spread a whole row into it.
 */
interface ConversationItemProps extends Conversation {
  onPress: () => void;
}

/**
 * A count of null becomes 0 and a missing one NaN; neither is above 0, so isActive is then
 * undefined. Any tag but the lead one, also none at all, gets the badge of the practice's own
 * patients.
 */
export const ConversationItem = ({
  patient,
  lastMessage,
  tag,
  unreadMessageCount,
  onPress,
}: ConversationItemProps) => (
  <>
    <ListItem
      size="md"
      isActive={Number(unreadMessageCount) > 0 || undefined}
      onPress={onPress}
      renderRight={<QvIcon name={QvIcons.CaretCaretRight} />}
      testID="conversation-item"
    >
      <View style={styles.line}>
        <ListItemTitle style={styles.name}>{patient.displayName}</ListItemTitle>
        <QvBadge color="blue" emphasis="low">
          {tag === PATIENT_TYPE_LEAD
            ? loc.t('chat_for_doctors_tag_patient_type_potential_patient')
            : loc.t('chat_for_doctors_tag_patient_type_my_patient')}
        </QvBadge>
      </View>
      <LastMessage patientId={patient.id} content={lastMessage?.content} />
    </ListItem>
    <QvDivider />
  </>
);

/** What the patient doesn't have yet is more important than what was said last. */
function LastMessage({ patientId, content }: { patientId: number; content?: string | null }) {
  // Called ahead of the early return, as hooks must run in the same order on each render.
  const hasUnsent = useHasUnsent(patientId);
  if (!hasUnsent) return <ListItemSubtitle>{content}</ListItemSubtitle>;
  return (
    <QvText type={textTypes.body.smallMedium} color="redDark" testID="unsent-message">
      {loc.t('message_not_sent_yet')}
    </QvText>
  );
}

/**
 * Only the name gives way when the line is too narrow; the badge keeps its width.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
});
