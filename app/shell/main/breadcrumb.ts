import { setBreadcrumb } from '@/core/logger';
import { getCurrentScene } from '@/navigation';

const isId = ([name, value]: [string, unknown]) =>
  /(^i|I)d$/.test(name) && /^[\w-]+$/.test(String(value)) && typeof value !== 'object';

/** Error reports tell where the user was, and of the screen's parameters only ids: others may be a patient. */
export function onRouterStateChange() {
  const { name = '', params = {} } = getCurrentScene() ?? {};
  if (!name) return;
  const ids = Object.fromEntries(Object.entries(params).filter(isId));
  setBreadcrumb({ type: 'Route', breadcrumb: name, metaData: { params: JSON.stringify(ids) } });
}
