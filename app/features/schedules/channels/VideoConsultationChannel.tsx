import { useState } from 'react';
import { View } from 'react-native';

import { SelectItem } from '@/components/inputs/select/SelectItem';
import { TextField } from '@/components/inputs/TextField';
import { CHANNEL_MAPPING_KEYS } from '@/core/appointmentStatus';
import { loc } from '@/core/localisation';
import { QvDivider } from '@/design-system/QvDivider';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { useHalfFilledBy } from '@/navigation/halfFilled';
import type { ScreenParams } from '@/navigation/screens';
import { SCREEN_KEY_VIDEO_CONSULTATION_CHANNEL } from '@/navigation/screens/schedules';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import { FEATURES, usePackaging } from '@/store/packaging';
import { useCommercialTypeAccesses } from '@/store/user/useCommercialTypeAccesses';

import { ChannelPage, LoadedChannels } from './ChannelPage';
import type { Channel } from './requests';
import { useSaveChannels } from './useSaveChannels';
import {
  getSelectedId,
  getVideoChanges,
  getVideoChannels,
  getVideoOptions,
  type VideoValues,
} from './videoChannels';

type Params = ScreenParams[typeof SCREEN_KEY_VIDEO_CONSULTATION_CHANNEL];

const TITLE = 'settings_agenda_online_consultation_configuration_select_types_video';

export const VideoConsultationChannel = (params: Params) => (
  <LoadedChannels scheduleId={params.scheduleId ?? 0} title={TITLE}>
    {(channels) => <VideoForm {...params} channels={getVideoChannels(channels)} />}
  </LoadedChannels>
);

/** Whether the schedule may hold calls in the app itself: its package says so, else the account's plan. */
function useHasOwnCalls(scheduleId: number) {
  const { isPackagingEnabled, hasFeatureBySchedule } = usePackaging();
  const usesPackage = useUnleashFeatureToggle(UNLEASH_REGISTRY.TelemedicineUsesPackageApp);
  const { canUseVideoSession } = useCommercialTypeAccesses();
  return isPackagingEnabled && usesPackage
    ? hasFeatureBySchedule(FEATURES.QV_VIDEO_TOOL, scheduleId)
    : canUseVideoSession;
}

function VideoForm({ scheduleId = 0, draft, channels }: Params & { channels: readonly Channel[] }) {
  const findInstructions = (id: number) =>
    channels.find(({ channelId }) => channelId === id)?.connectionInstructions ?? '';
  const [typed, setTyped] = useState<VideoValues>(
    (draft as VideoValues | undefined) ?? {
      isActive: channels.some(({ enabled }) => enabled),
      ownInstructions: findInstructions(CHANNEL_MAPPING_KEYS.customVideo),
    },
  );
  useHalfFilledBy(typed);
  const options = getVideoOptions(channels, useHasOwnCalls(scheduleId));
  const selectedId = typed.selectedId ?? getSelectedId(channels, options);

  const { isSaving, saveChannels } = useSaveChannels(scheduleId);
  const save = () =>
    saveChannels(getVideoChanges(channels, { ...typed, selectedId }, loc.t), {
      screenId: SCREEN_KEY_VIDEO_CONSULTATION_CHANNEL,
      params: { scheduleId, draft: typed },
    });

  return (
    <ChannelPage
      title={TITLE}
      label="app_online_consultation_settings_activate_videoconsultation_title"
      description="app_online_consultation_settings_activate_videoconsultation_descr"
      isActive={typed.isActive}
      onChangeActive={(isActive) => setTyped({ ...typed, isActive })}
      isSaving={isSaving}
      onSave={save}
    >
      <QvText type={textTypes.body.medium} accessibilityRole="header">
        {loc.t('app_online_consultation_settings_system_video_select_title')}
      </QvText>
      <View style={{ marginHorizontal: -24 }}>
        {options.map(({ id, label }) => (
          <View key={id}>
            <SelectItem
              label={loc.t(label)}
              isSelected={id === selectedId}
              onPress={() => setTyped({ ...typed, selectedId: id })}
            />
            <QvDivider />
          </View>
        ))}
      </View>
      <QvText type={textTypes.body.smallRegular} color="gray600">
        {loc.t('app_online_consultation_settings_system_video_select_footer')}
      </QvText>
      {selectedId === CHANNEL_MAPPING_KEYS.customVideo && (
        <TextField
          multiline
          autoCapitalize="sentences"
          label={loc.t(
            'app_online_consultation_settings_system_video_select_instructions_own_system_title',
          )}
          hint={loc.t(
            'app_online_consultation_settings_system_video_select_instructions_own_system_descr',
          )}
          value={typed.ownInstructions}
          onChangeText={(ownInstructions) => setTyped({ ...typed, ownInstructions })}
          testID="instructions"
        />
      )}
      {selectedId === CHANNEL_MAPPING_KEYS.pluginVideo && (
        <QvText>{findInstructions(CHANNEL_MAPPING_KEYS.pluginVideo)}</QvText>
      )}
    </ChannelPage>
  );
}
