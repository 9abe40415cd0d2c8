import { CHANNEL_MAPPING, CHANNEL_MAPPING_KEYS } from '@/core/appointmentStatus';

interface Offer {
  schedule?: { isVirtual: boolean | null; channels: readonly number[] | null };
  patientPhone?: string | null;
  /** That of an existing visit stays, whatever the schedule offers by now. */
  ownChannel?: number | null;
}

/** The channels of an online visit on which this patient can be reached, in the schedule's order. */
export function getOfferedChannels({ schedule, patientPhone, ownChannel }: Offer) {
  if (!schedule?.isVirtual) return [];
  const offered = (schedule.channels ?? []).filter(
    (id) => id !== CHANNEL_MAPPING_KEYS.phone || patientPhone,
  );
  const ids = new Set([...offered, ...(ownChannel ? [ownChannel] : [])]);
  return [...ids].flatMap((channelId) => CHANNEL_MAPPING.filter(({ id }) => id === channelId));
}

const findChannel = (channelId: number) => CHANNEL_MAPPING.find(({ id }) => id === channelId);

export const getChannelIcon = (channelId: number) => findChannel(channelId)?.icon;

/** A channel that the app doesn't know yet is taken for its own video calls. */
export const getChannelTitle = (channelId: number) =>
  (findChannel(channelId) ?? findChannel(CHANNEL_MAPPING_KEYS.video))?.name;
