import { CHANNEL, type Channel } from './requests';
import { getSelectedId, getVideoChanges, getVideoOptions } from './videoChannels';

const { OWN_VIDEO, OTHER_VIDEO, QV_VIDEO } = CHANNEL;
const channel = (channelId: number, enabled = false): Channel => ({
  channelId,
  enabled,
  connectionInstructions: '',
  channel: null,
  default: null,
});
const channels = [channel(OWN_VIDEO), channel(OTHER_VIDEO), channel(QV_VIDEO)];

test('without a choice so far only a way that is on offer is proposed', () => {
  const propose = (hasOwnCalls: boolean) =>
    getSelectedId(channels, getVideoOptions(channels, hasOwnCalls));
  expect([propose(true), propose(false)]).toEqual([QV_VIDEO, OWN_VIDEO]);
});

test('one way is switched on, and an emptied text stays empty; switched off, none has a text', () => {
  const values = { selectedId: OWN_VIDEO, ownInstructions: '' };
  const change = (isActive: boolean) =>
    getVideoChanges(channels, { ...values, isActive }, () => 'usual').map(
      ({ enabled, connectionInstructions }) => [enabled, connectionInstructions],
    );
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
