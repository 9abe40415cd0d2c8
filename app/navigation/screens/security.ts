/*
 * Names the screens and stacks of the app lock and types what each is opened with. Switching the
 * lock on carries the place of origin from screen to screen, joined by the PIN where it has to be
 * confirmed. Changing the PIN carries no origin.
 */
import type { Nested, NoParams } from '../params';

export const SECURITY_SETTINGS_SCREEN_KEY = 'SECURITY_SETTINGS_SCREEN_KEY';
export const SECURITY_ACTIVATION_MODAL_STACK = 'SECURITY_ACTIVATION_MODAL_STACK';
export const SECURITY_ACTIVATION_SETTINGS_STACK = 'SECURITY_ACTIVATION_SETTINGS_STACK';
export const RESET_PIN_STACK = 'RESET_PIN_STACK';
export const REMOVE_SECURITY_SCREEN_KEY = 'REMOVE_SECURITY_SCREEN_KEY';
export const ACTIVATION_MODAL_SCREEN_KEY = 'ACTIVATION_MODAL_SCREEN_KEY';
export const SET_PIN_SCREEN_KEY = 'setPin';
export const CONFIRM_PIN_SCREEN_KEY = 'confirmPin';
export const ENABLE_BIOMETRIC_SCREEN_KEY = 'ENABLE_BIOMETRIC_SCREEN_KEY';
export const CONFIRM_CURRENT_PIN_SCREEN_KEY = 'confirmCurrentPin';
export const SET_NEW_PIN_SCREEN_KEY = 'setNewPin';
export const CONFIRM_NEW_PIN_SCREEN_KEY = 'confirmNewPin';

/** The app lock can be switched on from two places, and returns to where it began. */
export interface SecurityFlow {
  /**
   * Only these two names compile. The calendar's is written out, so it must stay equal to
   * `SCREEN_KEY_CALENDAR`.
   */
  originSecurityFlowScreenKey: 'calendarScreen' | typeof SECURITY_SETTINGS_SCREEN_KEY;
}

/** A secret: it goes from one screen to the next and nowhere else. */
interface NewPin {
  pin: string;
}

export interface SecurityScreens {
  [SECURITY_SETTINGS_SCREEN_KEY]: NoParams;
  [SECURITY_ACTIVATION_MODAL_STACK]: Nested;
  [SECURITY_ACTIVATION_SETTINGS_STACK]: Nested;
  [RESET_PIN_STACK]: Nested;
  [REMOVE_SECURITY_SCREEN_KEY]: NoParams;
  [ACTIVATION_MODAL_SCREEN_KEY]: NoParams;
  [SET_PIN_SCREEN_KEY]: SecurityFlow;
  /**
   * Needs both the origin and the PIN just chosen; the biometric step after it in this list takes
   * the origin alone.
   */
  [CONFIRM_PIN_SCREEN_KEY]: SecurityFlow & NewPin;
  [ENABLE_BIOMETRIC_SCREEN_KEY]: SecurityFlow;
  [CONFIRM_CURRENT_PIN_SCREEN_KEY]: NoParams;
  [SET_NEW_PIN_SCREEN_KEY]: NoParams;
  /**
   * The new PIN is required here, while the screens that ask for the current and the new one open
   * with nothing.
   */
  [CONFIRM_NEW_PIN_SCREEN_KEY]: NewPin;
}
