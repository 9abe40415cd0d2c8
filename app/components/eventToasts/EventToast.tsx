/*
 * Draws one analytics event as a dark strip with its fields in rows and a cross that closes it.
 * The event comes from outside and closing is left to the caller, so nothing is kept here.
 */
import { StyleSheet, View } from 'react-native';

import type { EventRequest } from '@/analytics/adapter';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

export function EventToast({ event, onClose }: { event: EventRequest; onClose: () => void }) {
  const { category, action, label, properties } = event;
  // The checks are against null, so a label of 0 or an empty one still gets its row. Properties
  // are an object, which React can't draw as text, hence the JSON.
  return (
    <View style={styles.toast}>
      <View style={styles.edge} />
      <View style={styles.text}>
        <Row label="CATEGORY:" value={category} />
        <Row label="ACTION:" value={action} />
        {label != null && <Row label="LABEL:" value={label} />}
        {properties != null && <Row label="PROPERTIES:" value={JSON.stringify(properties)} />}
      </View>
      <QvIcon name={QvIcons.ActionClose} color="white" onPress={onClose} />
    </View>
  );
}

/**
 * The label is nested in the outer text, so a long value wraps under it like one paragraph.
 */
function Row({ label, value }: { label: string; value?: string | number }) {
  return (
    <QvText type={textTypes.body.smallRegular} color="white">
      <QvText type={textTypes.body.smallMedium} color="white">
        {label}
      </QvText>{' '}
      {value}
    </QvText>
  );
}

// What lies below stays within reach: testers go on while they read.
const styles = StyleSheet.create({
  toast: { flexDirection: 'row', backgroundColor: palette.gray900, pointerEvents: 'box-none' },
  edge: { width: 4, backgroundColor: palette.turquoise },
  text: { flex: 1, padding: 12, pointerEvents: 'none' },
});
