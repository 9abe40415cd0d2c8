/*
 * Lets the user switch phone consultations on or off for a schedule and write instructions for the
 * patients. The loaded channels give the form its starting values, and saving sends one change
 * that carries both the switch and the text.
 */
import { FormTextField } from '@/components/inputs/formFields';
import { CHANNEL_MAPPING_KEYS } from '@/core/appointmentStatus';
import { loc } from '@/core/localisation';
import type { ScreenParams } from '@/navigation/screens';
import { SCREEN_KEY_PHONE_CONSULTATION_CHANNEL } from '@/navigation/screens/schedules';

import { ChannelPage, LoadedChannels } from './ChannelPage';
import { type ChannelFormProps, findChannel } from './requests';
import { useChannelForm } from './useChannelForm';

const TITLE = 'settings_agenda_online_consultation_configuration_select_types_phone';
const channelId = CHANNEL_MAPPING_KEYS.phone;

export const PhoneConsultationChannel = ({
  scheduleId = 0,
}: ScreenParams[typeof SCREEN_KEY_PHONE_CONSULTATION_CHANNEL]) => (
  <LoadedChannels scheduleId={scheduleId} title={TITLE}>
    {(channels) => <PhoneForm scheduleId={scheduleId} channels={channels} />}
  </LoadedChannels>
);

function PhoneForm({ scheduleId, channels }: ChannelFormProps) {
  // Undefined when the schedule has no phone channel. The form then starts switched off with an
  // empty text, and null fields are treated the same way.
  const stored = findChannel(channels, channelId);
  const { form } = useChannelForm({
    scheduleId,
    screenId: SCREEN_KEY_PHONE_CONSULTATION_CHANNEL,
    start: {
      enabled: stored?.enabled ?? false,
      connectionInstructions: stored?.connectionInstructions ?? '',
    },
    // The form's field names are those of ChannelChange, so the values spread straight into it: a
    // switch turned on with the text 'Ring twice' becomes one entry with enabled true and
    // connectionInstructions 'Ring twice'. Renaming a field would break this.
    getChanges: (values) => [{ channelId, ...values }],
  });
  return (
    <ChannelPage
      form={form}
      title={TITLE}
      label="app_online_consultation_settings_activate_phone_title"
      description="app_online_consultation_settings_activate_phone_descr"
    >
      <FormTextField
        name="connectionInstructions"
        multiline
        autoCapitalize="sentences"
        label={loc.t(
          'app_online_consultation_settings_system_video_select_instructions_own_system_title',
        )}
        hint={loc.t('settings_agenda_online_consultation_configuration_select_types_phone_descr')}
        testID="instructions"
      />
    </ChannelPage>
  );
}
