import { brand, deviceId, deviceName, model, platformOS } from '@/platform/device';

const UNKNOWN = 'unknown';

export const getDeviceModel = () => `${brand} - ${model === UNKNOWN ? deviceId : model}`;

/** Android devices often carry their model as their name; it isn't told twice. */
const hasNameOfItsOwn = () =>
  Boolean(deviceName) &&
  deviceName !== UNKNOWN &&
  (model === UNKNOWN || deviceName.toLowerCase() !== model.toLowerCase());

export const getDeviceName = async () =>
  platformOS === 'android' && hasNameOfItsOwn()
    ? `${getDeviceModel()} (${deviceName})`
    : getDeviceModel();
