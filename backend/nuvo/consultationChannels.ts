/*
 * Reads and changes which consultation channels a schedule offers, with the connection
 * instructions of each. GET lists the whole names table with the schedule's state laid over it.
 * PUT merges the given entries into the schedule and leaves its other channels alone.
 */
import type { Schedule } from '../data/types';
import { fields, flag, integer, list, text } from '../http/checks';
import { badRequest } from '../http/refusal';
import type { Routes } from '../http/router';
import { scheduleFor } from './access';

const names: Record<number, string> = {
  1: 'Phone',
  2: 'CustomVideo',
  3: 'PluginVideo',
  4: 'PlatformVideo',
  5: 'Chat',
};
const DEFAULT_CHANNEL = 4;

const channelsOf = ({ channels, channelInstructions }: Schedule) =>
  Object.entries(names).map(([id, channel]) => ({
    channelId: Number(id),
    channel,
    enabled: channels.includes(Number(id)),
    connectionInstructions: channelInstructions[id] ?? '',
    default: Number(id) === DEFAULT_CHANNEL,
  }));

const path = '/api/VideoConsultation/schedule/{id}/CommunicationSettings';

export const consultationChannelRoutes: Routes = {
  [`GET ${path}`]: (call) => channelsOf(scheduleFor(call, call.params.id)),
  [`PUT ${path}`]: (call) => {
    const schedule = scheduleFor(call, call.params.id);
    if (!schedule.isVirtual) throw badRequest('Only online calendars have channels');
    // The whole list is read before the loop below writes, so one bad entry refuses the request
    // with the schedule untouched.
    const given = list(call.body, 'The channels').map((entry) => {
      const { channelId, enabled, connectionInstructions } = fields(entry, 'channelId');
      const id = integer(channelId, 'channelId');
      if (!names[id]) throw badRequest('Unknown channelId');
      // Left-out instructions keep the stored text, so a channel can be switched without resending
      // it.
      const instructions = connectionInstructions ?? schedule.channelInstructions[id] ?? '';
      return {
        id,
        isEnabled: flag(enabled, 'enabled'),
        instructions: text(instructions, 'connectionInstructions'),
      };
    });
    for (const { id, isEnabled, instructions } of given) {
      // Taking the id out first keeps it from being listed twice: with [2, 4], enabling 1 gives
      // [1, 2, 4] and enabling 4 gives [2, 4]. The default sort compares as text, which suits
      // one-digit ids.
      const others = schedule.channels.filter((each) => each !== id);
      schedule.channels = isEnabled ? [...others, id].sort() : others;
      schedule.channelInstructions[id] = instructions;
    }
  },
};
