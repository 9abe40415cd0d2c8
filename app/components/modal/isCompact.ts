import { isAndroid, isIOS } from '@/design-system/utilities';
import { isTablet } from '@/platform/device';

const isAndroidTablet = isAndroid && isTablet;

/** Whether a modal is a card over a backdrop instead of a full page. */
export function isCompact(responsive?: boolean): boolean {
  return Boolean(responsive) && (isIOS || isAndroidTablet);
}
