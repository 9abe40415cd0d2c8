/*
 * Lists the phone, video and chat channels of a schedule with their current status, and opens a
 * channel's settings when its row is pressed. The rows come from a fixed table, so a kind of
 * channel is listed even when the schedule holds no record of it; it then reads as disabled.
 */
import { StyleSheet, View } from 'react-native';

import { CHANNEL_MAPPING_KEYS } from '@/core/appointmentStatus';
import { loc } from '@/core/localisation';
import { ListItem } from '@/design-system/list/ListItem';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { openScreenWithPush } from '@/navigation';
import {
  SCREEN_KEY_CHAT_CONSULTATION_CHANNEL,
  SCREEN_KEY_PHONE_CONSULTATION_CHANNEL,
  SCREEN_KEY_VIDEO_CONSULTATION_CHANNEL,
} from '@/navigation/screens/schedules';

import { SectionHeader } from '../details/SectionHeader';
import { type Channel, VIDEO_CHANNELS } from './requests';

/**
 * A row stands for a list of channel ids, because video calls can be held through several channels
 * while phone and chat have one each. The order here is the order on screen. "as const" keeps the
 * titles and screen keys as literal types, which the translation and navigation calls can check.
 */
const KINDS = [
  {
    screen: SCREEN_KEY_PHONE_CONSULTATION_CHANNEL,
    title: 'settings_agenda_online_consultation_configuration_select_types_phone',
    ids: [CHANNEL_MAPPING_KEYS.phone],
  },
  {
    screen: SCREEN_KEY_VIDEO_CONSULTATION_CHANNEL,
    title: 'settings_agenda_online_consultation_configuration_select_types_video',
    ids: VIDEO_CHANNELS,
  },
  {
    screen: SCREEN_KEY_CHAT_CONSULTATION_CHANNEL,
    title: 'settings_agenda_online_consultation_configuration_select_types_chat',
    ids: [CHANNEL_MAPPING_KEYS.chat],
  },
] as const;

interface ScheduleChannelsProps {
  scheduleId: number;
  channels: readonly Channel[];
}

/** How patients can reach the doctor in an online schedule. */
export function ScheduleChannels({ scheduleId, channels }: ScheduleChannelsProps) {
  // One enabled channel out of the row's ids is enough: if just pluginVideo is on, the video row
  // reads as enabled. A null enabled counts as off, and so does an empty channel list.
  const isOn = (ids: readonly number[]) =>
    channels.some(({ channelId, enabled }) => enabled && ids.includes(channelId));
  return (
    <>
      <SectionHeader title={loc.t('app_online_consultation_settings_main_title')} />
      {KINDS.map(({ screen, title, ids }) => (
        <View key={screen}>
          <ListItem
            testID={screen}
            onPress={() => openScreenWithPush(screen, { scheduleId })}
            renderRight={
              <View style={styles.right}>
                <QvText color="gray600">
                  {loc.t(
                    isOn(ids)
                      ? 'app_online_consultation_settings_status_enabled'
                      : 'app_online_consultation_settings_status_disabled',
                  )}
                </QvText>
                <QvIcon name={QvIcons.CaretCaretRight} size="xs" />
              </View>
            }
          >
            <QvText>{loc.t(title)}</QvText>
          </ListItem>
          <QvDivider />
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  right: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
