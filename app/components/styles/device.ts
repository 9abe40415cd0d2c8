import { isTablet } from '@/platform/device';

export const IS_DEVICE_TABLET: boolean = isTablet;
export const IPAD_HEIGHT = 768;
