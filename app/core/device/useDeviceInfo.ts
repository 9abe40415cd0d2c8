import { useEffect, useState } from 'react';

import { useAppVersion } from '@/core/appVersion';

import { getDeviceModel, getDeviceName } from './deviceNames';

/** What feedback tells about the device that it comes from. */
export function useDeviceInfo() {
  const { appVersion } = useAppVersion();
  const [deviceName, setDeviceName] = useState(getDeviceModel);
  useEffect(() => {
    getDeviceName().then(setDeviceName);
  }, []);
  return { appVersion, deviceName };
}
