/*
 * Lets the user switch chat consultations on or off for a schedule. The loaded channels give the
 * form its starting state, and saving sends a single change for the chat channel. Patients'
 * instructions are not part of this form; the page shows a fixed text instead while the switch is
 * on.
 */
import { CHANNEL_MAPPING_KEYS } from '@/core/appointmentStatus';
import { loc } from '@/core/localisation';
import { QvText } from '@/design-system/QvText';
import type { ScreenParams } from '@/navigation/screens';
import { SCREEN_KEY_CHAT_CONSULTATION_CHANNEL } from '@/navigation/screens/schedules';

import { ChannelPage, LoadedChannels } from './ChannelPage';
import { type ChannelFormProps, findChannel } from './requests';
import { useChannelForm } from './useChannelForm';

const TITLE = 'settings_agenda_online_consultation_configuration_select_types_chat';
const channelId = CHANNEL_MAPPING_KEYS.chat;

export const ChatConsultationChannel = ({
  scheduleId = 0,
}: ScreenParams[typeof SCREEN_KEY_CHAT_CONSULTATION_CHANNEL]) => (
  <LoadedChannels scheduleId={scheduleId} title={TITLE}>
    {(channels) => <ChatForm scheduleId={scheduleId} channels={channels} />}
  </LoadedChannels>
);

function ChatForm({ scheduleId, channels }: ChannelFormProps) {
  // A schedule that has no chat channel yet, or one whose enabled is null, starts as switched off.
  const { form } = useChannelForm({
    scheduleId,
    screenId: SCREEN_KEY_CHAT_CONSULTATION_CHANNEL,
    start: { enabled: findChannel(channels, channelId)?.enabled ?? false },
    // The values hold just the switch, so turning it on sends [{ channelId, enabled: true }].
    getChanges: (values) => [{ channelId, ...values }],
  });
  return (
    <ChannelPage
      form={form}
      title={TITLE}
      label="app_online_consultation_settings_activate_chat_title"
      description="app_online_consultation_settings_activate_chat_descr"
    >
      <QvText>{loc.t('app_online_consultation_settings_activate_chat_instructions')}</QvText>
    </ChannelPage>
  );
}
