import { showAlert } from '@/platform/alert';
import { canOpenLink, openLink } from '@/platform/links';

import { loc } from '../localisation';
import { developerConsole } from '../logger/developerConsole';

export { linkTo } from './linkTo';

/** Opens a link in the app that the device has for it, or says that there is none. */
export async function linkingUrl(url: string): Promise<void> {
  try {
    if (await canOpenLink(url)) await openLink(url);
    else showAlert('Problem', loc.t('mobile_global_no_app_installed'));
  } catch (failure) {
    developerConsole.error(loc.t('se_ha_producido_un_error'), failure);
  }
}
