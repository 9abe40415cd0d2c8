/*
 * Checks which video channel is proposed while none is enabled, and how the form's values turn
 * into one change per channel.
 */
import { CHANNEL_MAPPING_KEYS } from '@/core/appointmentStatus';

import type { Channel } from './requests';
import { getSelectedId, getVideoChanges, getVideoOptions } from './videoChannels';

const { customVideo, pluginVideo, video } = CHANNEL_MAPPING_KEYS;
const channel = (channelId: number, enabled = false): Channel => ({
  channelId,
  enabled,
  connectionInstructions: '',
  channel: null,
  default: null,
});
const channels = [channel(customVideo), channel(pluginVideo), channel(video)];

test('without a choice so far only a way that is on offer is proposed', () => {
  const propose = (hasOwnCalls: boolean) =>
    getSelectedId(channels, getVideoOptions(channels, hasOwnCalls));
  // With no channel enabled, the options decide: `video` wins while it is on offer, and once
  // `hasOwnCalls` is false it is filtered out and the first option, `customVideo`, is taken.
  expect([propose(true), propose(false)]).toEqual([video, customVideo]);
});

test('one way is switched on, and an emptied text stays empty; switched off, none has a text', () => {
  const values = { selectedId: customVideo, ownInstructions: '' };
  const change = (isOn: boolean) =>
    getVideoChanges(channels, { ...values, enabled: isOn }, () => 'usual').map(
      ({ enabled, connectionInstructions }) => [enabled, connectionInstructions],
    );
  // The other two channels have no stored instructions, so theirs come from the stub translator.
  expect(change(true)).toEqual([
    [true, ''],
    [false, 'usual'],
    [false, 'usual'],
  ]);
  expect(change(false)).toEqual([
    [false, ''],
    [false, ''],
    [false, ''],
  ]);
});
