import { CHANNEL_MAPPING, CHANNEL_MAPPING_KEYS } from '@/core/appointmentStatus';

interface Offer {
  /** What the schedule offers, in its order. */
  channelIds?: readonly number[] | null;
  patientPhone?: string | null;
}

/** The channels on which this patient can be reached. */
export const getOfferedChannels = ({ channelIds, patientPhone }: Offer) =>
  (channelIds ?? [])
    .flatMap((channelId) => CHANNEL_MAPPING.filter(({ id }) => id === channelId))
    .filter(({ id }) => id !== CHANNEL_MAPPING_KEYS.phone || patientPhone);

const findChannel = (channelId: number) => CHANNEL_MAPPING.find(({ id }) => id === channelId);

export const getChannelIcon = (channelId: number) => findChannel(channelId)?.icon;

/** A channel that the app doesn't know yet is taken for its own video calls. */
export const getChannelTitle = (channelId: number) =>
  (findChannel(channelId) ?? findChannel(CHANNEL_MAPPING_KEYS.video))?.name;
