/*
 * Checks when a device's own name is added to its brand and model: on Android, if it is known and
 * isn't just the model again.
 */
import { getDeviceName } from './deviceNames';

jest.mock('@/platform/device', () => ({ brand: 'Fen', deviceId: 'fen-7' }));
const device = jest.requireMock('@/platform/device');

test.each([
  ['android', 'Marro 7', "Elena's phone", "Fen - Marro 7 (Elena's phone)"],
  ['android', 'Marro 7', 'MARRO 7', 'Fen - Marro 7'],
  ['android', 'Marro 7', 'unknown', 'Fen - Marro 7'],
  ['android', 'unknown', 'fen-7', 'Fen - fen-7 (fen-7)'],
  ['ios', 'Marro 7', "Elena's phone", 'Fen - Marro 7'],
])('on %s, model %s named %s', async (platformOS, model, deviceName, expected) => {
  // The code reads these fields at each call, so changing the shared mock is enough.
  Object.assign(device, { platformOS, model, deviceName });
  expect(await getDeviceName()).toBe(expected);
});
