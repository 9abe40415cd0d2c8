import { loc } from '../localisation';
import { emitToast, type ToastRecord } from '../toastChannel';

/** How long a toast stays, in ms. */
export const TOAST_DURATION = { SHORT: 2000, NORMAL: 5000, LONG: 10000 } as const;
export const TOAST_POSITION = { top: 'top', bottom: 'bottom' } as const;

export type ToastOptions = Omit<ToastRecord, 'placement'> & {
  position?: 'top' | 'bottom';
  toastDuration?: number;
};

/** What the call names beside the defaults holds, so `duration` beats `toastDuration`. */
export function showToast({
  message,
  type = 'info',
  position = TOAST_POSITION.bottom,
  toastDuration = TOAST_DURATION.LONG,
  actionText = loc.t('close'),
  ...others
}: ToastOptions): void {
  emitToast({
    message,
    duration: toastDuration,
    placement: position,
    actionText,
    type,
    ...others,
  });
}
