/*
 * Joins the installed version and the label of the installed update into one text. The hook reads
 * it once after mounting and keeps its initial value if that fails.
 */
import { useEffect, useState } from 'react';

import { appVersion as installedVersion } from '@/platform/device';
import { getInstalledUpdateLabel } from '@/platform/updates';

export async function getAppVersion(): Promise<string> {
  return installedVersion + getInstalledUpdateLabel();
}

export function useAppVersion(): { appVersion: string } {
  const [appVersion, setAppVersion] = useState('');
  useEffect(() => {
    getAppVersion().then(setAppVersion, () => undefined);
  }, []);
  return { appVersion };
}
