import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SimpleAvatar } from '@/design-system/avatars/SimpleAvatar';

const AVATAR = 30;

interface MessageTemplateProps {
  isOwn: boolean;
  /** Of the patient, where their messages begin. */
  initials?: string;
  children: ReactNode;
}

/** One message's place in the list: the practice's on the right, the patient's on the left. */
export function MessageTemplate({ isOwn, initials, children }: MessageTemplateProps) {
  if (isOwn) return <View style={[styles.row, styles.own]}>{children}</View>;
  return (
    <View style={styles.row}>
      <View style={styles.avatar}>
        {initials && <SimpleAvatar size="xs" color="turquoise" text={initials} />}
      </View>
      <View style={styles.theirs}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 12, paddingVertical: 3 },
  own: { flexDirection: 'column', alignItems: 'flex-end', paddingLeft: '20%' },
  theirs: { flexShrink: 1, alignItems: 'flex-start', paddingRight: '12%' },
  avatar: { width: AVATAR + 8 },
});
