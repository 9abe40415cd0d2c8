import type { ReactNode } from 'react';
import { DeviceEventEmitter, type StyleProp, type ViewStyle } from 'react-native';

export const SHOW_TOAST_MESSAGE = 'SHOW_TOAST_MESSAGE';

export interface ToastRecord {
  message?: ReactNode;
  type?: 'info' | 'success' | 'warning' | 'danger';
  emphasis?: 'high' | 'low';
  /** A glyph name of the kit's icon font. */
  icon?: string;
  /** In ms; 0 keeps the toast until it is closed. */
  duration?: number;
  /** Stays in force for the toasts that follow. */
  placement?: 'top' | 'bottom';
  actionText?: ReactNode;
  /** Given, the action no longer closes the toast. */
  onAction?: () => void;
  /** Given, a press no longer closes the toast. */
  onPress?: (id: string) => void;
  onClose?: () => void;
  id?: string;
  /** Never takes the place of another one, which tells of what the user has just done. */
  isMinor?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Reaches the host during the call; without a mounted host the toast is lost. */
export function emitToast(record: ToastRecord) {
  DeviceEventEmitter.emit(SHOW_TOAST_MESSAGE, { ...record });
}

export function onToast(listener: (record: ToastRecord) => void): () => void {
  const subscription = DeviceEventEmitter.addListener(SHOW_TOAST_MESSAGE, listener);
  return () => subscription.remove();
}

/** Names the toast that something couldn't be read: what says so itself takes it back. */
export const getUnreadId = (message: string) => `unread: ${message}`;

const HIDE_TOAST_MESSAGE = 'HIDE_TOAST_MESSAGE';

/** What the toast on screen speaks of is over. An id spares all toasts but that one. */
export const hideToast = (id?: string) => DeviceEventEmitter.emit(HIDE_TOAST_MESSAGE, id);

export function onHideToast(listener: (id?: string) => void): () => void {
  const subscription = DeviceEventEmitter.addListener(HIDE_TOAST_MESSAGE, listener);
  return () => subscription.remove();
}
