import { useState } from 'react';

import { CHANNEL_MAPPING_KEYS } from '@/core/appointmentStatus';
import { loc } from '@/core/localisation';
import { QvText } from '@/design-system/QvText';
import { useHalfFilledBy } from '@/navigation/halfFilled';
import type { ScreenParams } from '@/navigation/screens';
import { SCREEN_KEY_CHAT_CONSULTATION_CHANNEL } from '@/navigation/screens/schedules';

import { ChannelPage, LoadedChannels } from './ChannelPage';
import type { Channel } from './requests';
import { useSaveChannels } from './useSaveChannels';

type Params = ScreenParams[typeof SCREEN_KEY_CHAT_CONSULTATION_CHANNEL];

interface Values {
  enabled: boolean;
}

const TITLE = 'settings_agenda_online_consultation_configuration_select_types_chat';

export const ChatConsultationChannel = (params: Params) => (
  <LoadedChannels scheduleId={params.scheduleId ?? 0} title={TITLE}>
    {(channels) => <ChatForm {...params} channels={channels} />}
  </LoadedChannels>
);

function ChatForm({ scheduleId = 0, draft, channels }: Params & { channels: readonly Channel[] }) {
  const stored = channels.find(({ channelId }) => channelId === CHANNEL_MAPPING_KEYS.chat);
  const [values, setValues] = useState<Values>(
    (draft as Values | undefined) ?? { enabled: stored?.enabled ?? false },
  );
  useHalfFilledBy(values);
  const { isSaving, saveChannels } = useSaveChannels(scheduleId);
  const save = () =>
    saveChannels([{ channelId: CHANNEL_MAPPING_KEYS.chat, ...values }], {
      screenId: SCREEN_KEY_CHAT_CONSULTATION_CHANNEL,
      params: { scheduleId, draft: values },
    });

  return (
    <ChannelPage
      title={TITLE}
      label="app_online_consultation_settings_activate_chat_title"
      description="app_online_consultation_settings_activate_chat_descr"
      isActive={values.enabled}
      onChangeActive={(enabled) => setValues({ enabled })}
      isSaving={isSaving}
      onSave={save}
    >
      <QvText>{loc.t('app_online_consultation_settings_activate_chat_instructions')}</QvText>
    </ChannelPage>
  );
}
