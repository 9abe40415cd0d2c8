import { isAndroid, isIOS } from '@/design-system/utilities';

import { IS_DEVICE_TABLET } from '../styles/device';

const isAndroidTablet = isAndroid && IS_DEVICE_TABLET;

/** Whether a modal is a card over a backdrop instead of a full page. */
export function isCompact(responsive?: boolean): boolean {
  return Boolean(responsive) && (isIOS || isAndroidTablet);
}
