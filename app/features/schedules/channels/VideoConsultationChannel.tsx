/*
 * Lets the user switch video consultations on or off and choose the system that holds the calls.
 * The stored channels and the schedule's right to calls in the app give the options and a proposed
 * choice. The form keeps the user's own pick apart from that proposal, and the two are merged when
 * the changes are built for saving.
 */
import { View } from 'react-native';

import { FormTextField } from '@/components/inputs/formFields';
import { SelectItem } from '@/components/inputs/select/SelectItem';
import { CHANNEL_MAPPING_KEYS } from '@/core/appointmentStatus';
import { loc } from '@/core/localisation';
import { useField } from '@/design-system/forms/useField';
import { QvDivider } from '@/design-system/QvDivider';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import type { ScreenParams } from '@/navigation/screens';
import { SCREEN_KEY_VIDEO_CONSULTATION_CHANNEL } from '@/navigation/screens/schedules';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import { FEATURES, usePackaging } from '@/store/packaging';
import { useCommercialTypeAccesses } from '@/store/user/useCommercialTypeAccesses';

import { ChannelPage, LoadedChannels } from './ChannelPage';
import { type Channel, type ChannelFormProps, findChannel } from './requests';
import { useChannelForm } from './useChannelForm';
import {
  getSelectedId,
  getVideoChanges,
  getVideoChannels,
  getVideoOptions,
  type VideoOption,
  type VideoValues,
} from './videoChannels';

const TITLE = 'settings_agenda_online_consultation_configuration_select_types_video';

export const VideoConsultationChannel = ({
  scheduleId = 0,
}: ScreenParams[typeof SCREEN_KEY_VIDEO_CONSULTATION_CHANNEL]) => (
  <LoadedChannels scheduleId={scheduleId} title={TITLE}>
    {(channels) => <VideoForm scheduleId={scheduleId} channels={getVideoChannels(channels)} />}
  </LoadedChannels>
);

/** Whether the schedule may hold calls in the app itself: its package says so, else the account's plan. */
function useHasOwnCalls(scheduleId: number) {
  // The hooks are called before the choice below, so that they run in the same order on every
  // render.
  const { isPackagingEnabled, hasFeatureBySchedule } = usePackaging();
  const usesPackage = useUnleashFeatureToggle(UNLEASH_REGISTRY.TelemedicineUsesPackageApp);
  const { canUseVideoSession } = useCommercialTypeAccesses();
  // The package counts only when packaging is enabled and the feature toggle is on; with either
  // one off, the account's plan decides.
  return isPackagingEnabled && usesPackage
    ? hasFeatureBySchedule(FEATURES.QV_VIDEO_TOOL, scheduleId)
    : canUseVideoSession;
}

/**
 * Gives an empty text when the channel is missing or has null instructions, so the text field
 * starts with a string.
 */
const findInstructions = (channels: readonly Channel[], id: number) =>
  findChannel(channels, id)?.connectionInstructions ?? '';

/**
 * The switch starts on if at least one of the given channels is enabled. The caller therefore
 * passes the result of getVideoChannels and not the full list, in which an enabled phone or chat
 * channel would count too.
 */
function VideoForm({ scheduleId, channels }: ChannelFormProps) {
  const options = getVideoOptions(channels, useHasOwnCalls(scheduleId));
  const proposedId = getSelectedId(channels, options);
  // The starting values leave out selectedId, so an untouched form can be told from one where the
  // user has picked a system.
  const { form } = useChannelForm<VideoValues>({
    scheduleId,
    screenId: SCREEN_KEY_VIDEO_CONSULTATION_CHANNEL,
    start: {
      enabled: channels.some(({ enabled }) => enabled),
      ownInstructions: findInstructions(channels, CHANNEL_MAPPING_KEYS.customVideo),
    },
    // The proposal comes first, so a selectedId in the values replaces it: with proposal A and
    // pick B, B is saved, and without a pick A is. This relies on the key being absent until then,
    // since a key holding undefined would also overwrite the proposal.
    getChanges: (values) => getVideoChanges(channels, { selectedId: proposedId, ...values }, loc.t),
  });
  return (
    <ChannelPage
      form={form}
      title={TITLE}
      label="app_online_consultation_settings_activate_videoconsultation_title"
      description="app_online_consultation_settings_activate_videoconsultation_descr"
    >
      <SystemChoice options={options} proposedId={proposedId} channels={channels} />
    </ChannelPage>
  );
}

interface SystemChoiceProps {
  options: VideoOption[];
  /** Until the user has chosen. */
  proposedId?: number;
  /**
   * Read for the plugin's instructions, which are shown as plain text and can't be edited here.
   */
  channels: readonly Channel[];
}

function SystemChoice({ options, proposedId, channels }: SystemChoiceProps) {
  // The default applies while the field is undefined. A proposed system is thus marked as selected
  // and shows its instructions below before the user has pressed anything.
  const { value: selectedId = proposedId, setValue: select } = useField('selectedId');
  return (
    <>
      <QvText type={textTypes.body.medium} accessibilityRole="header">
        {loc.t('app_online_consultation_settings_system_video_select_title')}
      </QvText>
      <View style={{ marginHorizontal: -16 }}>
        {options.map(({ id, label }) => (
          <View key={id}>
            <SelectItem
              label={loc.t(label)}
              isSelected={id === selectedId}
              onPress={() => select(id)}
            />
            <QvDivider />
          </View>
        ))}
      </View>
      <QvText type={textTypes.body.smallRegular} color="gray600">
        {loc.t('app_online_consultation_settings_system_video_select_footer')}
      </QvText>
      {selectedId === CHANNEL_MAPPING_KEYS.customVideo && (
        <FormTextField
          name="ownInstructions"
          multiline
          autoCapitalize="sentences"
          label={loc.t(
            'app_online_consultation_settings_system_video_select_instructions_own_system_title',
          )}
          hint={loc.t(
            'app_online_consultation_settings_system_video_select_instructions_own_system_descr',
          )}
          testID="instructions"
        />
      )}
      {selectedId === CHANNEL_MAPPING_KEYS.pluginVideo && (
        <QvText>{findInstructions(channels, CHANNEL_MAPPING_KEYS.pluginVideo)}</QvText>
      )}
    </>
  );
}
