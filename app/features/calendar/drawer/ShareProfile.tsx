import { StyleSheet } from 'react-native';

import { loc } from '@/core/localisation';
import { error, messageOf } from '@/core/logger';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { shareText } from '@/platform/share';

import { rowStyle } from './rowStyle';
import { useGetShareProfileUrl } from './useGetShareProfileUrl';

async function share(url: string) {
  try {
    await shareText(url);
  } catch (failure) {
    error({ message: messageOf(failure), track: true });
  }
}

export function ShareProfile() {
  const url = useGetShareProfileUrl();
  return (
    <Touchable
      onPress={() => share(url)}
      disabled={!url}
      hasInnerRing
      testID="share-profile"
      style={styles.row}
    >
      <QvIcon name={QvIcons.ActionCalendarShare} size="md" />
      <QvText color="gray600" numberOfLines={2} style={styles.text}>
        {loc.t('share_profile_modal_header')}
      </QvText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: rowStyle,
  text: { flex: 1 },
});
