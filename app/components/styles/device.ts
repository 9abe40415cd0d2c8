/*
 * Passes on the platform's tablet flag, typed as plain boolean.
 */
import { isTablet } from '@/platform/device';

export const IS_DEVICE_TABLET: boolean = isTablet;
