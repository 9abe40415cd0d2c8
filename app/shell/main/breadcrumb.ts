import { setBreadcrumb } from '@/core/logger';

import { getCurrentScene } from '../navigation';

const SECRETS = ['token', 'recorderUrl', 'pin'];

/** Error reports tell where the user was; a nested target carries its parameters further down. */
export function onRouterStateChange() {
  const { name = '', params = {} } = getCurrentScene() ?? {};
  if (!name) return;
  const text = JSON.stringify(params, (key, value) => (SECRETS.includes(key) ? undefined : value));
  setBreadcrumb({ type: 'Route', breadcrumb: name, metaData: { params: text } });
}
