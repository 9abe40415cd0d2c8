/*
 * Shows the device token for push messages as selectable text, so that it can be copied into
 * Firebase for a test message. It comes from a query of the store; while there is no data, the box
 * stays with an empty text.
 */
import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { useQuery } from '@/store';
import { GET_DEVICE_TOKEN } from '@/store/notifications/queries';

import { Section } from './Section';

export function FCMToken() {
  const { data } = useQuery(GET_DEVICE_TOKEN);
  return (
    <Section
      title="Firebase Messaging token"
      description="Use this token to send test push notifications to your device in Firebase"
    >
      <View style={styles.box}>
        <QvText type={textTypes.body.xSmallRegular} color="gray600" align="right">
          Selectable text
        </QvText>
        <QvText selectable>{data?.deviceToken ?? ''}</QvText>
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  box: { padding: 12, gap: 4, borderRadius: 4, backgroundColor: palette.gray200 },
});
