import { useState } from 'react';

import { TextField } from '@/components/inputs/TextField';
import { CHANNEL_MAPPING_KEYS } from '@/core/appointmentStatus';
import { loc } from '@/core/localisation';
import { useHalfFilledBy } from '@/navigation/halfFilled';
import type { ScreenParams } from '@/navigation/screens';
import { SCREEN_KEY_PHONE_CONSULTATION_CHANNEL } from '@/navigation/screens/schedules';

import { ChannelPage, LoadedChannels } from './ChannelPage';
import type { Channel } from './requests';
import { useSaveChannels } from './useSaveChannels';

type Params = ScreenParams[typeof SCREEN_KEY_PHONE_CONSULTATION_CHANNEL];

interface Values {
  enabled: boolean;
  connectionInstructions: string;
}

const TITLE = 'settings_agenda_online_consultation_configuration_select_types_phone';

export const PhoneConsultationChannel = (params: Params) => (
  <LoadedChannels scheduleId={params.scheduleId ?? 0} title={TITLE}>
    {(channels) => <PhoneForm {...params} channels={channels} />}
  </LoadedChannels>
);

function PhoneForm({ scheduleId = 0, draft, channels }: Params & { channels: readonly Channel[] }) {
  const stored = channels.find(({ channelId }) => channelId === CHANNEL_MAPPING_KEYS.phone);
  const [values, setValues] = useState<Values>(
    (draft as Values | undefined) ?? {
      enabled: stored?.enabled ?? false,
      connectionInstructions: stored?.connectionInstructions ?? '',
    },
  );
  useHalfFilledBy(values);
  const { isSaving, saveChannels } = useSaveChannels(scheduleId);
  const save = () =>
    saveChannels([{ channelId: CHANNEL_MAPPING_KEYS.phone, ...values }], {
      screenId: SCREEN_KEY_PHONE_CONSULTATION_CHANNEL,
      params: { scheduleId, draft: values },
    });

  return (
    <ChannelPage
      title={TITLE}
      label="app_online_consultation_settings_activate_phone_title"
      description="app_online_consultation_settings_activate_phone_descr"
      isActive={values.enabled}
      onChangeActive={(enabled) => setValues({ ...values, enabled })}
      isSaving={isSaving}
      onSave={save}
    >
      <TextField
        multiline
        autoCapitalize="sentences"
        label={loc.t(
          'app_online_consultation_settings_system_video_select_instructions_own_system_title',
        )}
        hint={loc.t('settings_agenda_online_consultation_configuration_select_types_phone_descr')}
        value={values.connectionInstructions}
        onChangeText={(connectionInstructions) => setValues({ ...values, connectionInstructions })}
        testID="instructions"
      />
    </ChannelPage>
  );
}
