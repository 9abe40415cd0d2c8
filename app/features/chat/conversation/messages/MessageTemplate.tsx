import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SimpleAvatar } from '@/design-system/avatars/SimpleAvatar';

const AVATAR = 30;
/** Longer lines are hard to read on a tablet. */
const WIDEST = 560;

interface MessageTemplateProps {
  isOwn: boolean;
  /** Of the patient, where their messages begin. */
  initials?: string;
  children: ReactNode;
}

/** One message's place in the list: the practice's on the right, the patient's on the left. */
export const MessageTemplate = ({ isOwn, initials, children }: MessageTemplateProps) => (
  <View style={[styles.row, isOwn ? styles.own : styles.theirs]}>
    {!isOwn && (
      <View style={styles.avatar}>
        {initials && <SimpleAvatar size="xs" color="turquoise" text={initials} />}
      </View>
    )}
    <View style={[styles.content, isOwn && styles.ownContent]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 3 },
  own: { justifyContent: 'flex-end', paddingLeft: '20%', paddingRight: 12 },
  theirs: { paddingLeft: 12, paddingRight: '12%' },
  avatar: { width: AVATAR + 8 },
  content: { flexShrink: 1, maxWidth: WIDEST, alignItems: 'flex-start' },
  ownContent: { alignItems: 'flex-end' },
});
