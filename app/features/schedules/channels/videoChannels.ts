import { CHANNEL_MAPPING_KEYS } from '@/core/appointmentStatus';
import type { TranslationKey } from '@/core/localisation';

import { type Channel, type ChannelChange, VIDEO_CHANNELS } from './requests';

/** What the form holds. */
export interface VideoValues {
  enabled: boolean;
  /** The one way to hold the call. */
  selectedId?: number;
  /** What the doctor writes for a system of their own. */
  ownInstructions: string;
}

export interface VideoOption {
  id: number;
  label: TranslationKey;
}

/** In the order in which they are offered. */
const OPTIONS: readonly VideoOption[] = [
  {
    id: CHANNEL_MAPPING_KEYS.customVideo,
    label: 'settings_agenda_online_consultation_configuration_select_types_another_app',
  },
  {
    id: CHANNEL_MAPPING_KEYS.video,
    label:
      'settings_agenda_online_consultation_configuration_select_types_video_select_orvinta_system',
  },
  {
    id: CHANNEL_MAPPING_KEYS.pluginVideo,
    label: 'settings_agenda_online_consultation_configuration_select_types_video_select_own_system',
  },
];

const DEFAULT_INSTRUCTIONS: Record<number, TranslationKey> = {
  [CHANNEL_MAPPING_KEYS.pluginVideo]:
    'app_online_consultation_settings_system_video_select_instructions_descr_other_solutions',
  [CHANNEL_MAPPING_KEYS.video]: 'app_create_appointment_online_consultation_first_tooltip_descr',
};

export const getVideoChannels = (channels: readonly Channel[]) =>
  channels.filter(({ channelId }) => VIDEO_CHANNELS.includes(channelId));

/** Only what the server lists, and the app's own calls only where the account includes them. */
export const getVideoOptions = (channels: readonly Channel[], hasOwnCalls: boolean) =>
  OPTIONS.filter(
    ({ id }) =>
      channels.some(({ channelId }) => channelId === id) &&
      (id !== CHANNEL_MAPPING_KEYS.video || hasOwnCalls),
  );

/** Without a choice so far it is the app's own calls, else what is offered first. */
export function getSelectedId(channels: readonly Channel[], options: readonly VideoOption[]) {
  const chosen = channels.find(({ enabled }) => enabled)?.channelId;
  return chosen ?? (options.find(({ id }) => id === CHANNEL_MAPPING_KEYS.video) ?? options[0])?.id;
}

type Translate = (key: TranslationKey) => string;

/** Switched on, one channel is; each tells patients how it works. */
export function getVideoChanges(
  channels: readonly Channel[],
  { enabled, selectedId, ownInstructions }: VideoValues,
  translate: Translate,
): ChannelChange[] {
  const getInstructions = ({ channelId, connectionInstructions }: Channel) => {
    if (channelId === CHANNEL_MAPPING_KEYS.customVideo) return ownInstructions;
    const usual = DEFAULT_INSTRUCTIONS[channelId];
    return connectionInstructions || (usual ? translate(usual) : '');
  };
  return channels.map((channel) => ({
    channelId: channel.channelId,
    enabled: enabled && channel.channelId === selectedId,
    connectionInstructions: enabled ? getInstructions(channel) : '',
  }));
}
