/*
 * Shows an icon with a grey message below it, in a narrow block centred across the page and set
 * 100 below its top. Background carries the testID, so it marks the whole area and not the text
 * alone.
 */
import { StyleSheet, View } from 'react-native';

import { QvIcon } from '@/design-system/QvIcon';
import type { QvIconName } from '@/design-system/QvIcons';
import { QvSpacer } from '@/design-system/QvSpacer';
import { Roboto } from '@/design-system/ScaledText';

import { Background } from './Background';

interface EmptyProps {
  iconName: QvIconName;
  message: string;
  testID?: string;
}

export function Empty({ iconName, message, testID }: EmptyProps) {
  return (
    <Background testID={testID}>
      <View style={styles.block}>
        <QvIcon name={iconName} size="3xl" color="gray300" />
        <QvSpacer />
        <Roboto color="gray500" align="center">
          {message}
        </Roboto>
      </View>
    </Background>
  );
}

/**
 * The fixed width makes a long message wrap at 300.
 */
const styles = StyleSheet.create({
  block: { width: 300, marginTop: 100, alignSelf: 'center', alignItems: 'center' },
});
